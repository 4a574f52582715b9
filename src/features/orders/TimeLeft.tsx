import { StyleSheet } from 'react-native';
import { Text } from '../../core/ui/Text';
import { colors } from '../../service/colors';
import { useTexts } from '../../service/texts';
import { Clock } from './Clock';

/** How long an order can still be paid: stands over the button that does it. */
export function TimeLeft({ until }: { until?: number }) {
  const t = useTexts();
  return (
    <Text size={13} dim align="center">
      {`${t('myService.order.leftTime')}  `}
      <Text size={13} bold color={colors.theme} style={styles.digits}>
        <Clock until={until} />
      </Text>
    </Text>
  );
}

// Digits of one width keep the countdown from trembling.
const styles = StyleSheet.create({ digits: { fontVariant: ['tabular-nums'] } });
