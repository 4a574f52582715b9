/*
 * Shows the rounds of today's inspections as cards, with the report of the chosen one below. One
 * load reads whether inspections are on together with the rounds; while they are off, the page is
 * dimmed and its time settings, cards and arrows do nothing. The cards and the arrows of the
 * report both set chosen, so they move together. Feedback given in the report loads everything
 * again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../../core/screen/useLoad';
import { Card } from '../../../core/ui/Card';
import { HeaderIcon } from '../../../core/ui/HeaderIcon';
import { Screen } from '../../../service/components/Screen';
import { SettingsRow } from '../../../service/components/SettingsRow';
import { useTexts } from '../../../service/texts';
import { useStay } from '../../../service/useStay';
import { useCamera } from '../../plans/useCamera';
import { useNavigation } from '../routes';
import { inspectionApi } from './inspectionApi';
import { RoundCards } from './RoundCards';
import { RunReport } from './RunReport';
import { reportPages } from './reportPages';
import { roundWords } from './rounds';
import { useAfterPurchase } from './useAfterPurchase';

const page = reportPages.today;

/** Today's inspections of a camera, and what the chosen one has found. */
export function InspectionHome() {
  const t = useTexts();
  const camera = useCamera();
  const { navigate } = useNavigation();
  const onBack = useAfterPurchase();
  // A position that is used for both rounds and roundWords, so the two lists must have the same
  // order. It outlasts a reload, and the same round stays chosen.
  const [chosen, setChosen] = useState(0);
  const inspection = useLoad(async () => {
    // The two requests run side by side, and if either fails the whole load fails. The page thus
    // never pairs a switch state with missing rounds.
    const [isOn, rounds] = await Promise.all([
      inspectionApi.isInspected(camera),
      inspectionApi.getRounds(camera),
    ]);
    return { isOn, rounds };
  });
  const { answer, reload } = inspection;
  useStay('vDeviceHealthGuard');
  // Until there is an answer the page counts as off and has no rounds, so round is undefined and
  // no report is drawn.
  const { isOn = false, rounds = [] } = answer ?? {};
  const round = rounds[chosen];
  // Returns a handler only where there is a round to go to. With the first round chosen,
  // stepTo(-1) finds nothing and gives undefined, and so does the step past the last one.
  const stepTo = (index: number) =>
    isOn && rounds[index] && roundWords[index] ? () => setChosen(index) : undefined;

  return (
    <Screen
      title={t('inspection.home.title')}
      header={{
        onBack,
        right: (
          <HeaderIcon
            icon="report"
            label={t('inspection.list.report.title')}
            onPress={() => navigate('QuvoReportList', camera)}
            elementId={page.id('toHistory')}
          />
        ),
      }}
      shows={inspection}
    >
      <View style={!isOn && styles.off}>
        <Card>
          <SettingsRow
            title={t('inspection.home.time.settings')}
            noDivider
            disabled={!isOn}
            onPress={() => navigate('QuvoInspectionTime', camera)}
            elementId={page.id('timeset')}
          />
        </Card>
        <RoundCards rounds={rounds} chosen={chosen} onChoose={setChosen} disabled={!isOn} />
        {round && (
          <RunReport
            title={t(roundWords[chosen].report)}
            page={page}
            onBefore={stepTo(chosen - 1)}
            onAfter={stepTo(chosen + 1)}
            run={round.run}
            missing={t(
              round.reportType === 'notOpen' ? 'inspection.report.not.open' : 'inspection.home.no.check',
            )}
            onFeedback={reload}
          />
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  off: { opacity: 0.5 },
});
