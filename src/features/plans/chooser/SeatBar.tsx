import { StyleSheet, View } from 'react-native';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import { useTexts } from '../../../service/texts';
import { product } from '../product';

/** How many seats a plan has, and how many of them are taken. */
export function SeatBar({ taken, seats, level }: { taken: number; seats: number; level?: string }) {
  const t = useTexts();
  const paint = product().paintOf(level);
  const all = Math.max(taken, seats);
  const count = `${taken}/${all}`;
  return (
    <View
      accessible
      accessibilityLabel={t('common_named_value', {
        name: t('service_voucher_number_of_cameras'),
        value: count,
      })}
      style={styles.bar}
    >
      <View style={styles.seats}>
        {Array.from({ length: all }, (_, seat) => (
          <Image
            // biome-ignore lint/suspicious/noArrayIndexKey: a seat is known by its place
            key={seat}
            name={paint.bindDeviceIcon}
            size={20}
            fit="contain"
            fallback={null}
            style={seat >= taken && styles.free}
          />
        ))}
      </View>
      <Text size={15} bold color={paint.timeColor}>
        {count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  seats: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  free: { opacity: 0.3 },
});
