import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { useLoad } from '../../core/screen/useLoad';
import { sendScreenView } from '../../core/shell/analytics';
import { daysIn } from '../../core/shell/dates';
import { Text } from '../../core/ui/Text';
import { pageMargin } from '../../core/ui/window';
import { colors } from '../../service/colors';
import { Button } from '../../service/components/Button';
import { Footer } from '../../service/components/Footer';
import { planNameOf } from '../../service/planLengths';
import { TrialBegun } from '../plans/trial/TrialBegun';
import { useCamera } from '../plans/useCamera';
import { useNavigation } from './routes';
import { snapshotsApi, type TrialPlan } from './snapshotsApi';
import { useTexts } from './texts';

/** What a camera has got for free, and the subscriptions that follow it. */
export function SnapshotTrial() {
  const t = useTexts();
  const { replace } = useNavigation();
  const camera = useCamera();
  const { answer, failed, reload } = useLoad(() => snapshotsApi.getTrialResult(camera), { once: true });
  const { trial, next = [] } = answer ?? {};

  useFocusEffect(useCallback(() => sendScreenView({ v_screen_name: 'vFreeTrialResult' }), []));

  const shown = ({ grade, serviceTime }: TrialPlan) => ({
    level: grade,
    title: planNameOf(Number(serviceTime)),
  });
  return (
    <TrialBegun
      title="Glintra"
      headline={t('glintra_free_trial_receive_suc')}
      camera={answer}
      trial={
        trial && {
          ...shown(trial),
          lines: [{ icon: 'calendar', text: `${trial.startTime} – ${trial.endTime}` }],
        }
      }
      next={next.map((plan) => ({
        ...shown(plan),
        after: daysIn(Number(plan.serviceTime)),
        at: plan.startTime,
        marks: [t('service.autoPay')],
      }))}
      isLate={failed || (answer !== undefined && !trial)}
      onRetry={reload}
      foot={
        <Footer plain shadow style={styles.foot}>
          <Button
            onPress={() => replace('DeviceIndex', camera)}
            elementId="Glintra_FreePayResult_done_a14a2f"
          >
            {t('common_complete')}
          </Button>
        </Footer>
      }
    >
      <Text size={14} color={colors.subText} style={styles.tip}>
        {t('result.freeStrategy.tip')}
      </Text>
    </TrialBegun>
  );
}

const styles = StyleSheet.create({
  tip: { paddingHorizontal: pageMargin, lineHeight: 20 },
  foot: { backgroundColor: colors.white },
});
