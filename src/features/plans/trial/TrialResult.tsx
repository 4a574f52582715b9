import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { host } from '../../../core/bridge/operations';
import { useLoad } from '../../../core/screen/useLoad';
import { sendScreenView } from '../../../core/shell/analytics';
import { Text } from '../../../core/ui/Text';
import { pageMargin } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { tellFailure } from '../../../service/failures';
import { planNameOf } from '../../../service/planLengths';
import { useTexts } from '../../../service/texts';
import { tripleOf } from '../cameras';
import { firstPlanOf } from '../firstPlanOf';
import { openDetectionHelp } from '../openDetectionHelp';
import { ownPlan } from '../planLines';
import { planOfOrder } from '../planOfOrder';
import { plansApi } from '../plansApi';
import { idOf } from '../product';
import type { Plan } from '../records';
import { type FreeStrategy, type PlanRoutes, useNavigation, useParams } from '../routes';
import { priceText } from '../shop/priceText';
import { useCamera } from '../useCamera';
import { type NextPlan, TrialBegun } from './TrialBegun';

/** What a camera has got for free, and the subscription that the payer's page has named. */
export function TrialResult() {
  const t = useTexts();
  const { push } = useNavigation();
  const params = useParams<'trialResult'>();
  const camera = useCamera();
  const { answer: plan, failed, reload } = useLoad(() => readPlan(params), { once: true });
  const device = useLoad(() => plansApi.getService(camera), { once: true });

  useFocusEffect(useCallback(() => sendScreenView({ v_screen_name: 'vFreeTrialResult' }), []));

  return (
    <TrialBegun
      title={t('page.title.common')}
      headline={t('result.freeStrategy.receive')}
      camera={device.answer?.deviceInfo}
      trial={plan && ownPlan({ ...plan, renewFlag: false })}
      next={plan && params.freeStrategy?.salePrice ? [subscriptionAfter(plan, params.freeStrategy)] : []}
      isLate={failed}
      onRetry={reload}
      foot={
        <Footer plain shadow style={styles.foot}>
          <Button onPress={() => push('service', camera)} elementId={idOf('trial.service')}>
            {t('result.freeStrategy.manage')}
          </Button>
          <Button
            type="text"
            onPress={() => host.openPlayLive([tripleOf(camera)]).catch(tellFailure)}
            elementId={idOf('trial.live')}
          >
            {t('result.freeStrategy.back')}
          </Button>
        </Footer>
      }
    >
      {plan?.rightList?.includes('humanAlarmStrategy') && (
        <View style={styles.detection}>
          <Text size={14} color={colors.subText} style={styles.note}>
            {t('result.freeStrategy.tip')}
          </Text>
          <Text
            size={14}
            color={colors.theme}
            onPress={() => openDetectionHelp(camera)}
            elementId={idOf('trial.help')}
            style={styles.link}
          >
            {t('result.freeStrategy.konwMore')}
          </Text>
        </View>
      )}
    </TrialBegun>
  );

  function subscriptionAfter({ remaindDays, endTime }: Plan, next: FreeStrategy): NextPlan {
    const { level, serviceTime = 0, isRenew, curSymbol = '', salePrice = '' } = next;
    return {
      ...{ after: remaindDays, at: endTime, level },
      title: planNameOf(Number(serviceTime)),
      marks: Number(isRenew) === 1 ? [t('service.type.autorenew')] : [],
      lines: [{ text: priceText({ symbol: curSymbol, serviceTime: Number(serviceTime) }, salePrice) }],
    };
  }
}

async function readPlan({ strategyId, orderNo, ...camera }: PlanRoutes['trialResult']) {
  if (strategyId === undefined && orderNo) return (await planOfOrder(orderNo)).plan;
  const { deviceId = '', channelId, productId } = camera;
  const id = strategyId ?? (await firstPlanOf({ deviceId, channelId, productId }));
  if (id === undefined) throw new Error('The plan is not there yet');
  return (await plansApi.getPlan(id)).plan;
}

const styles = StyleSheet.create({
  detection: { paddingHorizontal: pageMargin, gap: 6, alignItems: 'flex-start' },
  note: { lineHeight: 20 },
  link: { textDecorationLine: 'underline' },
  foot: { gap: 4, backgroundColor: colors.white },
});
