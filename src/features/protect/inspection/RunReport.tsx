/*
 * Shows one inspection in a card: a title with arrows, then the pictures, the verdict, the checks
 * by category, and advice or a request for feedback. The title stays in place when there is no
 * run, so the user can still step on to another one. The verdict weighs all lenses, while the
 * advice, the device name and the feedback depend on the first report alone. Sent feedback is
 * remembered here and also passed up through onFeedback.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../../core/ui/Card';
import { EmptyView } from '../../../core/ui/EmptyView';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import { AdviceBox } from './AdviceBox';
import { CheckRow } from './CheckRow';
import { isCause, outcomeOf, verdictLooks } from './causes';
import { categoryTexts } from './checks';
import { askFeedback } from './FeedbackPopup';
import { RunPictures } from './RunPictures';
import type { Run } from './records';
import { isNight, listedIn } from './runReport';
import { StepTitle, type StepTitleProps } from './StepTitle';

interface RunReportProps extends StepTitleProps {
  run?: Run;
  /** What is said where there is none. */
  missing?: string;
  /**
   * Called once the feedback popup reports that something was sent.
   */
  onFeedback: () => void;
}

/** An inspection, with the way to the others of its day. */
export function RunReport({ run, missing, onFeedback, ...title }: RunReportProps) {
  // What remains of the props belongs to the title; its page is handed on as well, since the
  // findings build their element ids from it.
  return (
    <Card style={styles.card}>
      <StepTitle {...title} />
      {run ? (
        <Findings run={run} page={title.page} onFeedback={onFeedback} />
      ) : (
        <EmptyView message={missing} />
      )}
    </Card>
  );
}

/** What an inspection saw and found, with advice for what it could not see. */
function Findings({ run, page, onFeedback }: Pick<RunReportProps, 'page' | 'onFeedback'> & { run: Run }) {
  const t = useTexts();
  // Holds the id of the report that feedback was sent for, not a mere flag. If this component
  // stays mounted while the run changes, the request can appear again for the next report.
  const [thanked, setThanked] = useState<string>();
  // A run must hold at least one report, because the fields of the first are read below without a
  // check.
  const [first] = run.reports;
  const outcome = outcomeOf(first);
  // One lens that is not normal is enough: 'normal' and 'abnormal' together give the abnormal
  // verdict.
  const isNormal = run.reports.every(({ inspectionResult }) => inspectionResult === 'normal');
  const verdict = verdictLooks[isNormal ? 'normal' : 'abnormal'];
  // The loaded run may go on saying 'unFeedback' after sending, so the remembered id is what hides
  // the request at once.
  const wantsFeedback = first.feedbackStatus === 'unFeedback' && thanked !== first.id;
  // The advice box appears only if the first lens's outcome is a cause; a plain verdict has none.
  // The night notice belongs to the feedback request and vanishes with it.
  return (
    <>
      <RunPictures run={run} />
      <View style={styles.verdict}>
        <Text size={20} bold color={verdict.color}>
          {t(verdict.text)}
        </Text>
        {first.deviceName && (
          <Text size={13} dim numberOfLines={2}>
            {t('inspection.home.check.device', { name: first.deviceName })}
          </Text>
        )}
      </View>
      {listedIn(run).map(({ category, checks }) => (
        <View key={category}>
          <Text size={15} bold role="heading" style={styles.category}>
            {t(categoryTexts[category])}
          </Text>
          {checks.map((check) => (
            <CheckRow key={check.type} check={check} run={run} />
          ))}
        </View>
      ))}
      {isCause(outcome) && <AdviceBox cause={outcome} elementId={page.id('cloudSet')} />}
      {wantsFeedback && (
        <Text
          size={14}
          align="center"
          color={colors.theme}
          onPress={() =>
            askFeedback({
              run,
              idPrefix: page.name,
              onSent: () => {
                // Set before the parent is told, so hiding the request does not depend on what the
                // parent does.
                setThanked(first.id);
                onFeedback();
              },
            })
          }
          elementId={page.id('reportResult')}
        >
          {t('inspection.home.report.result')}
        </Text>
      )}
      {wantsFeedback && isNight(run) && (
        <Text size={12} color={colors.secondaryTip} style={styles.note}>
          {t('inspection.home.report.notice')}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 16 },
  verdict: { gap: 4 },
  category: { marginBottom: 4 },
  note: { lineHeight: 17 },
});
