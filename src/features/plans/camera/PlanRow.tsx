import { StyleSheet, View } from 'react-native';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { planNameOf } from '../../../service/planLengths';
import { t } from '../../../service/texts';
import { timeLines } from '../planLines';
import { product } from '../product';
import type { Plan } from '../records';

/** The plan that serves a camera, in a few lines. */
export function PlanRow({
  plan,
  onPress,
  elementId,
}: {
  plan: Plan;
  onPress: () => void;
  elementId?: string;
}) {
  const level = plan.grade;
  const paint = product().paintOf(level);
  const name = product().levelName(level);
  return (
    <Touchable
      onPress={onPress}
      elementId={elementId}
      style={[styles.row, { backgroundColor: paint.strategyListBg }]}
    >
      <Image name={paint.orderImage} size={40} fallback={null} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text size={15} bold style={styles.name}>
            {planNameOf(plan.serviceTime)}
          </Text>
          {name ? (
            <Text
              size={11}
              bold
              color={paint.strategyLabelFont}
              style={[styles.level, { backgroundColor: paint.strategyLabelColors[1] }]}
            >
              {name}
            </Text>
          ) : null}
        </View>
        <Text size={13} color={paint.strategyAutoRenew}>
          {stateOf(plan)}
        </Text>
        {timeLines(plan).map(({ text }) => (
          <Text key={text} size={13} dim style={styles.time}>
            {text}
          </Text>
        ))}
      </View>
    </Touchable>
  );
}

function stateOf({ strategyStatus, freeFlag, renewFlag }: Plan) {
  if (strategyStatus === 'expired' && !renewFlag) return t('service.status.expired');
  if (freeFlag) return t('service.type.ontrial');
  return t(renewFlag ? 'service.type.autorenew' : 'service.type.inservice');
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, borderRadius: 10, padding: 14 },
  words: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  level: { overflow: 'hidden', borderRadius: 8, paddingHorizontal: 8, paddingVertical: 2 },
  time: { lineHeight: 18 },
});
