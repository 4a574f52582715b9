import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendScreenClick } from '../../../core/reports/analytics';
import { Icon } from '../../../core/ui/Icon';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { Screen, type ScreenProps } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { isRunning } from '../cameras';
import { LevelGround } from '../LevelGround';
import { idOf } from '../product';
import type { CameraService } from '../records';
import { type ForCamera, useNavigation } from '../routes';
import { CameraHead } from './CameraHead';
import { GuideTarget, GuideTargetsProvider, useGuideTargets } from './guideTargets';
import { StatusLabel } from './StatusLabel';

const screenName = 'vDeviceServiceManagement';

/** The page of a camera: how it is served, and the ways to the settings of the service and to what it is. */
export function CameraPage({
  service,
  camera,
  ground,
  offer,
  children,
  ...page
}: {
  service: CameraService;
  camera: ForCamera;
  /** The picture behind the top of the page while the camera is served. */
  ground: string;
  /** What is offered to it while it isn't: stands in the header, where the camera's name otherwise fades in. */
  offer?: string;
  children: ReactNode;
} & Pick<ScreenProps, 'foot' | 'over'>) {
  const t = useTexts();
  const { push, navigate } = useNavigation();
  const { targets, scrollViewProps } = useGuideTargets();
  const isServed = isRunning(service);
  const title = isServed ? undefined : offer;

  const introduce = () => {
    sendScreenClick({ v_element_id: `${screenName}_IntroduceIcon`, v_screen_name: screenName });
    navigate('introduction', { ...camera, velkaroPaasFlag: service.deviceInfo?.velkaroPaasFlag });
  };
  return (
    <GuideTargetsProvider value={targets}>
      <Screen
        {...page}
        titleFadesIn={!title}
        scrollViewProps={scrollViewProps}
        header={{
          title: title ?? service.deviceInfo?.deviceName,
          floating: !title,
          right: isServed && (
            <View style={styles.icons}>
              <Touchable
                label={t('service.introduce.title')}
                onPress={introduce}
                elementId={idOf('service.introduction')}
                hitSlop={8}
              >
                <Icon name="guide" size={24} color={colors.text} />
              </Touchable>
              <GuideTarget name="settings">
                <Touchable
                  label={t('button.setting')}
                  onPress={() => push('settings', camera)}
                  elementId={idOf('service.settings')}
                  hitSlop={8}
                >
                  <Icon name="settings" size={24} color={colors.text} />
                </Touchable>
              </GuideTarget>
            </View>
          ),
        }}
        background={isServed && <LevelGround picture={ground} shape={750 / 610} />}
      >
        <CameraHead device={service.deviceInfo}>
          <StatusLabel service={service} />
        </CameraHead>
        <View style={styles.blocks}>{children}</View>
      </Screen>
    </GuideTargetsProvider>
  );
}

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', gap: 16 },
  blocks: { gap: 12, paddingTop: 8, paddingBottom: 32 },
});
