import { StyleSheet, View } from 'react-native';
import { sendScreenClick, sendViewRenderStamp } from '../../../core/reports/analytics';
import { Card } from '../../../core/ui/Card';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { Button } from '../../../service/components/Button';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../BlockTitle';
import { isRunning } from '../cameras';
import { idOf } from '../product';
import type { CameraService } from '../records';
import { type ForOwnCamera, useNavigation } from '../routes';
import { say } from '../words';
import { GuideTarget } from './guideTargets';
import { PlanRow } from './PlanRow';

/** The plan that serves the camera, or a free one that it could have. */
export function PlanBlock({
  service,
  trialDays,
  camera,
}: {
  service: CameraService;
  trialDays?: number;
  camera: ForOwnCamera;
}) {
  const t = useTexts();
  const { navigate } = useNavigation();
  const isServed = isRunning(service);
  const [plan] = service.strategyList ?? [];
  const offersTrial = !isServed && trialDays !== undefined;
  if (!plan && !offersTrial) return null;

  const tryIt = () => {
    const screen = 'vDeviceServiceManagement';
    sendScreenClick({ v_element_id: `${screen}_FreeTrial`, v_screen_name: screen });
    navigate('trial', camera);
  };
  return (
    <GuideTarget part="plan">
      <Card onLayout={() => sendViewRenderStamp('DeviceStrategyRender')} style={styles.card}>
        <Touchable
          onPress={isServed ? () => navigate('cameraPlans', camera) : undefined}
          elementId={idOf('service.cameraPlans')}
          hitSlop={12}
        >
          <BlockTitle arrow={isServed}>{say('name')}</BlockTitle>
        </Touchable>
        {offersTrial ? (
          <View style={styles.trial}>
            <Image name="con_freetrialplan" size={40} fallback={null} />
            <View style={styles.words}>
              <Text size={15} bold>
                {t('service.type.ontrial')}
              </Text>
              <Text size={13} dim>
                {t('service.available.days', { day: trialDays })}
              </Text>
            </View>
            <Button
              type="ghost"
              onPress={tryIt}
              elementId={idOf('service.trial')}
              style={styles.try}
              textStyle={styles.tryText}
            >
              {t('button.enablePlan')}
            </Button>
          </View>
        ) : (
          <PlanRow
            plan={plan}
            onPress={() => navigate('plan', { ...camera, strategyId: plan.id })}
            elementId={idOf('service.plan')}
          />
        )}
      </Card>
    </GuideTarget>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 14 },
  trial: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 10,
    padding: 14,
    backgroundColor: colors.tertiaryBg,
  },
  words: { flex: 1, gap: 4 },
  try: { minHeight: 36, backgroundColor: 'transparent' },
  tryText: { fontSize: 14 },
});
