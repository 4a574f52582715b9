/*
 * Fills the shared detection page with this service's switches, texts and element ids. The camera
 * goes along on both ways out: to the host's video screen, narrowed to the event that was pressed,
 * and to the help. A rejected openVideo ends in tellFailure instead of staying unhandled.
 */
import { StyleSheet } from 'react-native';
import { host } from '../../core/bridge/operations';
import { Text } from '../../core/ui/Text';
import { colors } from '../../service/colors';
import { tellFailure } from '../../service/failures';
import { useTexts } from '../../service/texts';
import { DetectionPage } from '../plans/detection/DetectionPage';
import { openDetectionHelp } from '../plans/detection/openDetectionHelp';
import { useCamera } from '../plans/useCamera';
import { useParams } from './routes';
import { switchesApi } from './switchesApi';

/** What the AI looks for in a camera's recordings, and what it has found today. */
export function AiDetection() {
  const t = useTexts();
  const camera = useCamera();
  // The page doesn't use this flag itself; it only hands it from the route to the help, so it must
  // stay among the route's params.
  const { velkaroPaasFlag } = useParams<'QuvoProtectAIDetection'>();
  return (
    <DetectionPage
      api={switchesApi}
      title={t('service.ai.detection')}
      text={t('switch.ai.tip')}
      switchId="AI_switches_0373f4"
      findId="AI_data_15c1ed"
      onOpen={({ event }) =>
        host.openVideo({ queryType: '2', querySubType: event, ...camera }).catch(tellFailure)
      }
      help={
        <Text
          size={13}
          color={colors.theme}
          onPress={() => openDetectionHelp({ ...camera, velkaroPaasFlag })}
          elementId="AI_tip_371e98"
          style={styles.help}
        >
          {t('switch.ai.nomessage.tip')}
        </Text>
      }
    />
  );
}

const styles = StyleSheet.create({
  help: { marginTop: 10, lineHeight: 18, textDecorationLine: 'underline' },
});
