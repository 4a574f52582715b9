import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../core/screen/useLoad';
import { Card } from '../../core/ui/Card';
import { Icon } from '../../core/ui/Icon';
import { PageTitle } from '../../core/ui/PageTitle';
import { Text } from '../../core/ui/Text';
import { colors } from '../../service/colors';
import { Screen } from '../../service/components/Screen';
import { Toast } from '../../service/components/Toast';
import { useTexts } from '../../service/texts';
import { knownAiTypes } from '../plans/aiTypes';
import { TodaysFinds } from '../plans/TodaysFinds';
import { useCamera } from '../plans/useCamera';
import { AiSwitch } from './AiSwitch';
import { useParams } from './routes';
import { switchesApi } from './switchesApi';

/** What the AI looks for in a camera's recordings, and what it has found today. */
export function AiDetection() {
  const t = useTexts();
  const camera = useCamera();
  const { velkaroPaasFlag } = useParams<'QuvoProtectAIDetection'>();
  const { answer, failed, reason, reload } = useLoad(() => switchesApi.getSwitches(camera));
  const { answer: counts } = useLoad(() => switchesApi.getTodaysCounts(camera));
  const types = knownAiTypes(answer?.ai ?? [], ({ name }) => name);
  return (
    <Screen
      titleFadesIn
      header={{ title: t('service.ai.detection') }}
      loading={!answer && !failed}
      failed={!answer && failed}
      reason={reason}
      onRetry={reload}
    >
      <PageTitle>{t('service.ai.detection')}</PageTitle>
      {types.length > 0 && (
        <Card style={styles.card}>
          <Text size={14} color={colors.tip} style={styles.words}>
            {t('service.switch.subtitle')}
          </Text>
          <View testID="aiswitches" style={styles.tiles}>
            {types.map(({ entry, ...type }) => (
              <AiSwitch
                key={type.name}
                camera={camera}
                type={type}
                on={entry.on}
                disabled={!answer?.keepsRecordings}
                reload={reload}
                onDone={() => Toast.info(t('result.success.setting'))}
                elementId="AI_switches_0373f4"
              />
            ))}
          </View>
        </Card>
      )}
      <TodaysFinds
        camera={camera}
        velkaroPaasFlag={velkaroPaasFlag}
        finds={types.map((type) => ({ type, count: counts && (counts[type.event] ?? 0) }))}
      />
      <View style={styles.more}>
        <Icon name="sparkle" size={16} color={colors.secondaryTip} />
        <Text size={13} color={colors.secondaryTip}>
          {t('switch.ai.more.tip')}
        </Text>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 16, marginBottom: 12 },
  words: { lineHeight: 20 },
  tiles: { flexDirection: 'row', gap: 8 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, padding: 24 },
});
