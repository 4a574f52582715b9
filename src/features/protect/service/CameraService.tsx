import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { failureOf } from '../../../core/screen/failures';
import { useMoveOn } from '../../../core/screen/useMoveOn';
import { sendScreenClick } from '../../../core/shell/analytics';
import { Icon } from '../../../core/ui/Icon';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { BuyBar } from '../../plans/BuyBar';
import { isRunning } from '../../plans/cameras';
import { GuideTarget, GuideTargetsProvider, useGuideTargets } from '../../plans/guideTargets';
import { LevelGround } from '../../plans/LevelGround';
import { useCamera } from '../../plans/useCamera';
import { useNavigation, useParams } from '../routes';
import { CameraHead } from './CameraHead';
import { PlanBlock } from './PlanBlock';
import { ServedBlocks } from './ServedBlocks';
import { ServiceNews } from './ServiceNews';
import { Unserved } from './Unserved';
import { useCameraService } from './useCameraService';

const screenName = 'vDeviceServiceManagement';

const deviceGone = 12100;

/** How a camera is protected, and where to go from there. */
export function CameraService() {
  const t = useTexts();
  const { push, navigate, replace } = useNavigation();
  const moveOn = useMoveOn();
  const { enter_from = '' } = useParams<'QuvoProtectServiceDetail'>();
  const triple = useCamera();
  const { shown, news, failed, reason, reload } = useCameraService(triple, enter_from);
  const { targets, scrollViewProps } = useGuideTargets();

  useEffect(() => {
    const isGone = failureOf(reason).code === deviceGone;
    if (isGone && enter_from.includes('scan')) {
      moveOn(() => replace('QuvoProtectIndex', { tablabelIndex: 'using' }));
    }
  });

  const { service } = shown ?? {};
  if (!service) {
    return <Screen loading={!failed} failed={failed} reason={reason} onRetry={reload} />;
  }

  const { strategyList: [plan] = [], deviceInfo = {} } = service;
  const isServed = isRunning(service);
  const level = (plan?.grade ?? '').toLowerCase();
  const camera = { ...triple, velkaroPaasFlag: deviceInfo.velkaroPaasFlag };
  const introduce = () => {
    sendScreenClick({ v_element_id: `${screenName}_IntroduceIcon`, v_screen_name: screenName });
    navigate('QuvoProtectServiceIntroduce', triple);
  };
  return (
    <GuideTargetsProvider value={targets}>
      <Screen
        titleFadesIn
        scrollViewProps={scrollViewProps}
        header={{
          title: deviceInfo.deviceName,
          floating: true,
          right: isServed && (
            <View style={styles.icons}>
              <Touchable
                label={t('service.introduce.title')}
                onPress={introduce}
                elementId="QuvoProtectServiceDetail_Introduce_Icon__b2104b"
                hitSlop={8}
              >
                <Icon name="guide" size={24} color={colors.text} />
              </Touchable>
              <GuideTarget name="settings">
                <Touchable
                  label={t('button.setting')}
                  onPress={() => push('QuvoProtectSetting', triple)}
                  elementId="QuvoProtectServiceDetail_skipsetting_441de5"
                  hitSlop={8}
                >
                  <Icon name="settings" size={24} color={colors.text} />
                </Touchable>
              </GuideTarget>
            </View>
          ),
        }}
        background={isServed && <LevelGround picture={`bg_guanliye_${level || 'basic'}`} shape={750 / 610} />}
        over={news && <ServiceNews service={news} camera={camera} targets={targets} />}
        foot={
          !plan?.renewFlag && (
            <BuyBar at="service" camera={camera} onMobileData={service.fourBall} screenName={screenName} />
          )
        }
      >
        <CameraHead service={service} />
        <View style={styles.blocks}>
          <PlanBlock service={service} trialDays={shown?.trialDays} camera={camera} />
          {isServed ? (
            <ServedBlocks service={service} week={shown?.week} level={level} camera={camera} />
          ) : (
            <Unserved />
          )}
        </View>
      </Screen>
    </GuideTargetsProvider>
  );
}

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', gap: 16 },
  blocks: { gap: 12, paddingTop: 8, paddingBottom: 32 },
});
