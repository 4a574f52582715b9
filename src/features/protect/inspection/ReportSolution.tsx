/*
 * Explains one fault found by an inspection and asks whether the advice helped. The route names
 * the fault by type and status, from which solutionFor picks the texts, and by id, under which the
 * answer is kept in the cloud. The page's body depends on that solution alone, while the footer
 * loads its own state and goes from nothing to a question to a closing line. The two share only
 * the route's values.
 */
import { StyleSheet, View } from 'react-native';
import { useSettings } from '../../../core/screen/useSetting';
import { useTask } from '../../../core/screen/useTask';
import { Card } from '../../../core/ui/Card';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import { cloudPicture } from '../../../pictures/names';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { Screen } from '../../../service/components/Screen';
import { tellFailure } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { useCamera } from '../../plans/useCamera';
import { type Problem, useNavigation, useParams } from '../routes';
import { inspectionApi } from './inspectionApi';
import { solutionFor } from './solutions';

/** What a fault means and what helps against it. */
export function ReportSolution() {
  const t = useTexts();
  const camera = useCamera();
  const { navigate } = useNavigation();
  // The type falls back to 'videoNoise', and this same value then chooses the solution, the
  // picture and the stored answer. The id and the status have no fallback and may be undefined.
  const { id, type = 'videoNoise', status } = useParams<'QuvoReportSolution'>();
  const solution = solutionFor(type, status);
  // Where there is no solution for the type the card is left out, but the footer is still mounted
  // and decides for itself what to show.
  return (
    <Screen
      header={{ title: t('inspection.solution.title') }}
      foot={<Answer problem={{ id, type, status }} />}
      scrollViewProps={{ contentContainerStyle: styles.page }}
    >
      {solution && (
        <Card style={styles.card}>
          <Image name={cloudPicture(type)} fit="contain" fallback={null} style={styles.picture} />
          {solution.title && (
            <Text size={17} bold role="heading">
              {t(solution.title)}
            </Text>
          )}
          {solution.steps.map((step) => (
            <Text key={step} size={14} color={colors.tip} style={styles.step}>
              {t(step)}
            </Text>
          ))}
          {solution.opensSettings && (
            <Text
              size={14}
              color={colors.theme}
              onPress={() => navigate('QuvoProtectSetting', camera)}
              elementId="inspectionStrategy_reportSolution_38dc56"
            >
              {t('inspection.solution.settings')}
            </Text>
          )}
          {solution.warning && (
            <Text size={12} color={colors.secondaryTip}>
              {t(solution.warning)}
            </Text>
          )}
        </Card>
      )}
    </Screen>
  );
}

/** Asks whether the advice has helped, until the cloud knows. */
function Answer({ problem }: { problem: Problem }) {
  const t = useTexts();
  const { id, type } = problem;
  // The answer is looked up by id and type only; the status goes along just when an answer is
  // sent.
  const { answer, save } = useSettings(() => inspectionApi.getSolution(id, type));
  const { busy, run } = useTask();
  // Takes the answer first and gives back a press handler, so both buttons share one task. While
  // it runs, busy disables the 'unsolved' button and is passed to the other as its busy state.
  const tell = (solution: 'solved' | 'unsolved') => () =>
    run(async () => {
      // The cloud has to accept the answer before it is saved here. If this call rejects, the next
      // line is skipped, the question stays up for another try, and tellFailure receives the
      // reason.
      await inspectionApi.setSolution(problem, solution);
      // Replaces the loaded answer on the screen, which turns the question into the closing line
      // without loading again.
      save(() => ({ solution }));
    }, tellFailure);
  // Undefined means that the state is not known, either because nothing has loaded yet or because
  // the answer holds no solution. Showing the question then could ask somebody who has already
  // replied.
  if (answer?.solution === undefined) return null;
  // 'solved' and 'unsolved' both end here with the same text. A value that is defined but falsy
  // means there is no reply yet and leads to the question below.
  if (answer.solution) {
    return (
      <Footer style={styles.foot}>
        <Text size={14} align="center">
          {t('inspection.report.feedback.result')}
        </Text>
      </Footer>
    );
  }
  return (
    <Footer style={styles.foot}>
      <Text bold align="center">
        {t('inspection.solution.question')}
      </Text>
      <View style={styles.buttons}>
        <Button
          type="ghost"
          disabled={busy}
          onPress={tell('unsolved')}
          elementId="inspectionStrategy_reportSolution_4c3445"
          style={styles.button}
        >
          {t('inspection.solution.unresolved')}
        </Button>
        <Button
          busy={busy}
          onPress={tell('solved')}
          elementId="inspectionStrategy_reportSolution_ead24e"
          style={styles.button}
        >
          {t('inspection.solution.resolved')}
        </Button>
      </View>
    </Footer>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: 16 },
  card: { padding: 16, gap: 12 },
  picture: { width: '100%', height: 180, alignSelf: 'center' },
  step: { lineHeight: 21 },
  foot: { gap: 16 },
  buttons: { flexDirection: 'row', gap: 12 },
  // They share the width by what they hold.
  button: { flexGrow: 1, flexShrink: 1 },
});
