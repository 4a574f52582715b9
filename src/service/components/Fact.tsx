import { StyleSheet, View } from 'react-native';
import { copyText } from '../../core/phone/clipboard';
import { Text } from '../../core/ui/Text';
import { toast } from '../../core/ui/toast';
import { useTexts } from '../texts';
import { Button } from './Button';

/** A line of small print. What is not known is not shown. */
export function Fact({
  label,
  value,
  copyId,
}: {
  label: string;
  value?: string;
  /** Names the button that copies the value, which it has then. */
  copyId?: string;
}) {
  const t = useTexts();
  if (!value) return null;
  function copy(text: string) {
    try {
      copyText(text);
      toast.info(t('myService.order.copySuccess'));
    } catch {
      toast.info(t('myService.order.copyFail'));
    }
  }
  return (
    <View style={styles.fact}>
      <Text size={13} dim style={styles.label}>
        {label}
      </Text>
      <Text size={13} align="end" selectable style={styles.value}>
        {value}
      </Text>
      {copyId && (
        <Button type="ghost" size="tiny" hitSlop={12} onPress={() => copy(value)} elementId={copyId}>
          {t('myService.order.copy')}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flexGrow: 1 },
  // A long number breaks rather than push what follows it off the card.
  value: { flexShrink: 1, minWidth: 0 },
});
