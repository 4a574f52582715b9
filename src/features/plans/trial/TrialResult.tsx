import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { host } from '../../../core/bridge/operations';
import { useLoad } from '../../../core/screen/useLoad';
import { sendScreenView } from '../../../core/shell/analytics';
import { Card } from '../../../core/ui/Card';
import { Icon } from '../../../core/ui/Icon';
import { Image } from '../../../core/ui/Image';
import { Spinner } from '../../../core/ui/Spinner';
import { Text } from '../../../core/ui/Text';
import { pageMargin } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { Screen } from '../../../service/components/Screen';
import { tellFailure } from '../../../service/failures';
import { planNameOf } from '../../../service/planLengths';
import { useTexts } from '../../../service/texts';
import { tripleOf } from '../cameras';
import { firstPlanOf } from '../firstPlanOf';
import { OwnPlanCard } from '../OwnPlanCard';
import { openDetectionHelp } from '../openDetectionHelp';
import { PlanCard } from '../PlanCard';
import { planOfOrder } from '../planOfOrder';
import { plansApi } from '../plansApi';
import { idOf } from '../product';
import { type PlanRoutes, useNavigation, useParams } from '../routes';
import type { ForSale } from '../shop/forSale';
import { priceText } from '../shop/priceText';
import { useCamera } from '../useCamera';

/** A free plan has begun: what it is, and what follows it. */
export function TrialResult() {
  const t = useTexts();
  const { push } = useNavigation();
  const params = useParams<'trialResult'>();
  const camera = useCamera();
  const [more, setMore] = useState(false);
  const plan = useLoad(() => readPlan(params), { once: true });
  const device = useLoad(() => plansApi.getService(camera), { once: true });
  const { deviceInfo = {} } = device.answer ?? {};
  const trial = plan.answer;
  const next = subscriptionIn(params.freeStrategy);

  useFocusEffect(useCallback(() => sendScreenView({ v_screen_name: 'vFreeTrialResult' }), []));

  return (
    <Screen
      header={{ title: t('page.title.common') }}
      scrollViewProps={{ contentContainerStyle: styles.page }}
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
      <View style={styles.head}>
        <Icon name="success" size={28} />
        <Text size={22} bold role="heading" color={colors.text} style={styles.words}>
          {t('result.freeStrategy.receive')}
        </Text>
      </View>
      <Card style={[styles.card, styles.camera]}>
        <Image
          uri={deviceInfo.deviceModelPic}
          size={60}
          fit="contain"
          fallback={<Image name="device_default.png" size={60} fit="contain" fallback={null} />}
        />
        <Text size={18} bold color={colors.text} numberOfLines={2} style={styles.words}>
          {deviceInfo.deviceName}
        </Text>
      </Card>
      <Card style={styles.card}>
        <Pill>{t('result.freeStrategy.now')}</Pill>
        <Text size={16} bold color={colors.text}>
          {t('result.freeStrategy.enjoy')}
        </Text>
        {trial && <OwnPlanCard plan={{ ...trial, renewFlag: false }} style={styles.plan} />}
        {!trial && !plan.failed && <Spinner />}
        {!trial && plan.failed && (
          <>
            <Text size={14} color={colors.tip}>
              {t('result.freeStrategy.onItsWay')}
            </Text>
            <Button type="ghost" onPress={plan.reload}>
              {t('error.retry')}
            </Button>
          </>
        )}
        {trial && next && (
          <>
            <Pill>{t('result.freeStrategy.later', { day: trial.remaindDays })}</Pill>
            <Text size={15} color={colors.text}>
              {t('result.freeStrategy.renew', { time: trial.endTime })}
            </Text>
            <Text
              size={14}
              color={colors.theme}
              onPress={() => setMore(!more)}
              elementId={idOf('trial.more')}
            >
              {t(more ? 'device.Stow' : 'button.detail')}
            </Text>
            {more && (
              <PlanCard
                level={next.level}
                title={planNameOf(next.serviceTime)}
                marks={next.renews ? [t('service.type.autorenew')] : []}
                lines={[{ text: priceText(next, next.price) }]}
                style={styles.plan}
              />
            )}
          </>
        )}
      </Card>
      {trial?.rightList?.includes('humanAlarmStrategy') && (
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
    </Screen>
  );
}

async function readPlan({ strategyId, orderNo, ...camera }: PlanRoutes['trialResult']) {
  if (strategyId === undefined && orderNo) return (await planOfOrder(orderNo)).plan;
  const { deviceId = '', channelId, productId } = camera;
  const id = strategyId ?? (await firstPlanOf({ deviceId, channelId, productId }));
  if (id === undefined) throw new Error('The plan is not there yet');
  return (await plansApi.getPlan(id)).plan;
}

/** The subscription as the payer's page has handed it back. */
function subscriptionIn(told: PlanRoutes['trialResult']['freeStrategy'] = {}): ForSale | undefined {
  const { salePrice, curSymbol = '', serviceTime, channelNum, isRenew, level = '' } = told;
  if (salePrice === undefined) return undefined;
  return {
    ...{ id: '', level, symbol: curSymbol, price: salePrice },
    cameras: Number(channelNum),
    serviceTime: Number(serviceTime),
    renews: Number(isRenew) === 1,
  };
}

const Pill = ({ children }: { children: string }) => (
  <Text size={12} bold color={colors.white} style={styles.pill}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  page: { gap: 12, paddingBottom: 24 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: pageMargin },
  words: { flex: 1, lineHeight: 26 },
  card: { padding: 16, gap: 12 },
  camera: { flexDirection: 'row', alignItems: 'center' },
  plan: { marginHorizontal: 0 },
  pill: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    borderRadius: 10,
    paddingHorizontal: 10,
    paddingVertical: 3,
    backgroundColor: '#f6b65c',
  },
  detection: { paddingHorizontal: pageMargin, gap: 6, alignItems: 'flex-start' },
  note: { lineHeight: 20 },
  link: { textDecorationLine: 'underline' },
  foot: { gap: 4, backgroundColor: colors.white },
});
