import { StyleSheet, View } from 'react-native';
import type { DeviceTriple } from '../../core/bridge/hostRecords';
import { host } from '../../core/bridge/operations';
import { Card } from '../../core/ui/Card';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { aiColors, colors } from '../../service/colors';
import { tellFailure } from '../../service/failures';
import { useTexts } from '../../service/texts';
import type { AiType } from './aiTypes';
import { openDetectionHelp } from './openDetectionHelp';

export interface Find {
  type: AiType;
  /** Nothing while the cloud has not said it. */
  count?: number;
}

/** What the AI has found today; each kind leads to its recordings. */
export function TodaysFinds({
  camera,
  finds,
  velkaroPaasFlag,
}: {
  camera: DeviceTriple;
  finds: Find[];
  velkaroPaasFlag?: unknown;
}) {
  const t = useTexts();
  const openRecordings = ({ event }: AiType) =>
    host.openVideo({ queryType: '2', querySubType: event, ...camera }).catch(tellFailure);
  return (
    <Card style={styles.card}>
      <Text size={17} bold role="heading" color={colors.text}>
        {t('common.title.todaydata')}
      </Text>
      {finds.map(({ type, count }) => (
        <Touchable
          key={type.name}
          onPress={() => openRecordings(type)}
          elementId="AI_data_15c1ed"
          style={styles.row}
        >
          <View style={[styles.dot, { backgroundColor: aiColors[type.name] }]} />
          <Text size={15} color={colors.text} style={styles.name}>
            {t(type.text)}
          </Text>
          <Text size={15} bold color={colors.text}>
            {count ?? '--'}
          </Text>
          <Icon name="next" size={18} color={colors.tertiaryTip} />
        </Touchable>
      ))}
      <Text
        size={13}
        color={colors.theme}
        onPress={() => openDetectionHelp(camera, velkaroPaasFlag)}
        elementId="AI_tip_371e98"
        style={styles.help}
      >
        {t('switch.ai.nomessage.tip')}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { flex: 1 },
  help: { marginTop: 10, lineHeight: 18, textDecorationLine: 'underline' },
});
