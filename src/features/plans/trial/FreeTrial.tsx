import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendScreenClick } from '../../../core/reports/analytics';
import { useLoad } from '../../../core/screen/useLoad';
import { useMoveOn } from '../../../core/screen/useMoveOn';
import { useQuestion } from '../../../core/screen/useQuestion';
import { useTask } from '../../../core/screen/useTask';
import { Card } from '../../../core/ui/Card';
import { Text } from '../../../core/ui/Text';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { Screen } from '../../../service/components/Screen';
import type { PaymentError } from '../../../service/paymentErrors';
import { planNameOf } from '../../../service/planLengths';
import { useTexts } from '../../../service/texts';
import { useScreenView } from '../../../service/useScreenView';
import { openTerms } from '../../payment/openTerms';
import { BlockTitle } from '../BlockTitle';
import { isOwnCamera } from '../isOwnCamera';
import { useRightsOf } from '../levels/useRightsOf';
import { PlanCard } from '../PlanCard';
import { plansApi } from '../plansApi';
import { idOf, product } from '../product';
import { RightsList } from '../RightsList';
import { SuccessTitle } from '../result/SuccessTitle';
import { useNavigation, useParams } from '../routes';
import { ScopeNote } from '../ScopeNote';
import { SaleDialogs } from '../shop/SaleDialogs';
import { useSale } from '../shop/useSale';
import { useWayOn } from '../shop/useWayOn';
import { useCamera } from '../useCamera';
import { say } from '../words';
import { TrialChoice } from './TrialChoice';
import { TrialPayment } from './TrialPayment';
import { takeTrial } from './takeTrial';
import { useLeaveTrial } from './useLeaveTrial';
import { useOldAppHint } from './useOldAppHint';

const screenName = 'vFreeTrialActivate';
const day = 86_400;

const click = (what: string) =>
  sendScreenClick({ v_element_id: `${screenName}_${what}`, v_screen_name: screenName });

/** The free plan that a camera can have, alone or before a subscription. */
export function FreeTrial() {
  const t = useTexts();
  const { replace, canGoBack } = useNavigation();
  const isFirst = !canGoBack();
  const leave = useLeaveTrial();
  const goOn = useWayOn();
  const moveOn = useMoveOn();
  const { velkaroPaasFlag } = useParams<'trial'>();
  const camera = useCamera();
  const selling = useSale();
  const reading = useLoad(
    async () => {
      const [trial, isOwn] = await Promise.all([
        plansApi.getTrial(camera),
        isOwnCamera(camera, velkaroPaasFlag),
      ]);
      return { trial, isOwn };
    },
    { about: camera.deviceId, once: selling.sold !== undefined },
  );
  const { answer } = reading;
  const { busy, run } = useTask();
  const trial = answer?.trial;
  const { asked, ask, close } = useQuestion<'which' | 'terms'>(trial);
  const rights = useRightsOf(trial?.level);
  const laterRights = useRightsOf(trial?.subscription?.level);
  const detects = [...rights, ...laterRights].some(
    ({ rightsType }) => rightsType === product().detectionRight,
  );
  useOldAppHint(trial);

  useScreenView(screenName);

  // A camera that has none needs no page; one whose trial is gone has taken it meanwhile.
  const wasOffered = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only an answer is news
  useEffect(() => {
    if (!answer) return;
    if (!trial) (wasOffered.current ? () => goOn(camera) : leave)();
    wasOffered.current = Boolean(trial);
  }, [answer]);

  const take = () => {
    if (product().screens['trial.alone']) click('Submit');
    run(
      async () => {
        const strategyId = await takeTrial(camera);
        moveOn(() => replace('trialResult', { ...camera, strategyId }));
      },
      (failure) => selling.fail(failure as PaymentError),
    );
  };

  const activate = () => {
    if (!trial?.subscription) return take();
    click('Activate');
    ask('which');
  };

  const header = { title: say('trial'), onBack: leave };
  if (!trial) return <Screen header={header} shows={{ ...reading, answer: trial }} />;

  const { level, days, subscription } = trial;
  const bound = subscription && { ...trial, subscription };
  return (
    <Screen
      header={header}
      scrollViewProps={{ contentContainerStyle: styles.page }}
      foot={
        <Footer style={styles.foot}>
          <View style={styles.buttons}>
            {(isFirst || product().trialCanWait) && (
              <Button type="ghost" onPress={leave} elementId={idOf('trial.later')} style={styles.button}>
                {t('button.Later')}
              </Button>
            )}
            <Button busy={busy} onPress={activate} elementId={idOf('trial.activate')} style={styles.button}>
              {t('button.enablePlan')}
            </Button>
          </View>
          <Text size={13} dim align="center" onPress={openTerms} elementId={idOf('trial.terms')}>
            {t('label.terms')}
          </Text>
        </Footer>
      }
      over={
        <>
          {bound && (
            <>
              <TrialChoice
                visible={asked === 'which'}
                trial={bound}
                onClose={close}
                onChoose={(choice) => {
                  if (choice === 'bound') return ask('terms');
                  close();
                  take();
                }}
              />
              <TrialPayment
                visible={asked === 'terms'}
                trial={bound}
                reading={reading}
                onClose={close}
                onPay={(payAppId, another) => {
                  click('Submit');
                  const ordered = { ...trial, detects, isOwn: answer?.isOwn };
                  const sale = { offer: bound.subscription, camera, trial: ordered, screenName };
                  return selling.sell(sale, payAppId, another);
                }}
              />
            </>
          )}
          <SaleDialogs selling={selling} onLeave={close} />
        </>
      }
    >
      <SuccessTitle note={t('cloudStorageDetail.giftCard.tip')}>
        {t('common.tip.congratulations')}
      </SuccessTitle>
      <PlanCard
        level={level}
        title={planNameOf(subscription ? trial.serviceTime : days * day)}
        marks={[t('service.type.ontrial')]}
      />
      <Card style={styles.rights}>
        <BlockTitle>{t('equity.equityTips')}</BlockTitle>
        <ScopeNote {...camera} velkaroPaasFlag={answer?.isOwn} />
        <RightsList rights={rights} level={level} />
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingBottom: 24 },
  rights: { padding: 16, gap: 8 },
  foot: { gap: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
  // They share the width by what they hold.
  button: { flexGrow: 1, flexShrink: 1 },
});
