import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { sendScreenClick } from '../../../core/reports/analytics';
import { HeaderIcon } from '../../../core/ui/HeaderIcon';
import type { PictureName } from '../../../pictures/names';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { isRunning } from '../cameras';
import { LevelGround } from '../LevelGround';
import { footFor } from '../own/CardButton';
import { idOf, product } from '../product';
import type { CameraService } from '../records';
import { useNavigation } from '../routes';
import { BuyBar } from '../toShop/BuyBar';
import { AwaitedPlan } from './AwaitedPlan';
import { CameraHead } from './CameraHead';
import { GuidedPage, GuideTarget } from './guideTargets';
import { PlanBlock } from './PlanBlock';
import { StatusLabel } from './StatusLabel';

const screenName = 'vDeviceServiceManagement';

/** The page of a camera: how it is served, and the ways to the settings of the service and to what it is. */
export function CameraPage({
  service,
  trialDays,
  canBuy = true,
  camera,
  ground,
  offer,
  over,
  children,
}: {
  service: CameraService;
  trialDays?: number;
  /** Plans are for sale that could serve it. */
  canBuy?: boolean;
  camera: DeviceTriple;
  /** The picture behind the top of the page while the camera is served. */
  ground: PictureName;
  /** What is offered to it while it isn't: stands in the header, where the camera's name otherwise fades in. */
  offer?: string;
  over: ReactNode;
  /** What the service brings. */
  children: ReactNode;
}) {
  const t = useTexts();
  const { push, navigate } = useNavigation();
  const { About } = product();
  const { deviceInfo, strategyList: plans = [], fourBall } = service;
  const ownCamera = { ...camera, velkaroPaasFlag: deviceInfo?.velkaroPaasFlag };
  const isServed = isRunning(service);
  const title = isServed ? undefined : offer;

  const introduce = () => {
    sendScreenClick({ v_element_id: `${screenName}_IntroduceIcon`, v_screen_name: screenName });
    navigate('introduction', ownCamera);
  };
  return (
    <GuidedPage>
      <Screen
        over={over}
        titleFadesIn={!title}
        header={{
          title: title ?? deviceInfo?.deviceName,
          floating: !title,
          right: isServed && (
            <>
              <HeaderIcon
                icon="guide"
                label={t('service.introduce.title')}
                onPress={introduce}
                elementId={idOf('service.introduction')}
              />
              <GuideTarget part="settings">
                <HeaderIcon
                  icon="settings"
                  label={t('button.setting')}
                  onPress={() => push('settings', camera)}
                  elementId={idOf('service.settings')}
                />
              </GuideTarget>
            </>
          ),
        }}
        background={isServed && <LevelGround picture={ground} shape={750 / 610} />}
        foot={footFor(
          plans,
          camera,
          canBuy && (
            <BuyBar at="service" camera={ownCamera} onMobileData={fourBall} screenName={screenName} />
          ),
        )}
      >
        <CameraHead device={deviceInfo}>
          <StatusLabel service={service} />
          {!isServed && <AwaitedPlan service={service} camera={camera} />}
        </CameraHead>
        <View style={styles.blocks}>
          <PlanBlock service={service} trialDays={trialDays} camera={ownCamera} />
          {isServed ? children : <About />}
        </View>
      </Screen>
    </GuidedPage>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: 12, paddingTop: 8, paddingBottom: 32 },
});
