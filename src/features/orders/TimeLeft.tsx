import { StyleSheet } from 'react-native';
import { useCountDown } from '../../core/screen/useCountDown';
import { Text, type TextProps } from '../../core/ui/Text';
import { colors } from '../../service/colors';
import { useTexts } from '../../service/texts';

/** How long an order can still be paid. */
export function TimeLeft({ until, size = 13, ...text }: TextProps & { until?: number }) {
  const t = useTexts();
  return (
    <Text size={size} {...text}>
      {`${t('myService.order.leftTime')}  `}
      <Text size={size} bold color={colors.theme} style={styles.digits}>
        <Clock until={until} />
      </Text>
    </Text>
  );
}

/** Only it is drawn again each second. */
const Clock = ({ until }: { until?: number }) => useCountDown(until, clockText);

function clockText(left: number) {
  const seconds = Math.ceil(left / 1000);
  const parts = [seconds / 3600, (seconds / 60) % 60, seconds % 60];
  return parts.map((part) => String(Math.floor(part)).padStart(2, '0')).join(':');
}

// Digits of one width keep the countdown from trembling.
const styles = StyleSheet.create({ digits: { fontVariant: ['tabular-nums'] } });
