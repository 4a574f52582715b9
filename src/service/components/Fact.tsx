import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../core/ui/Text';

/** A line of small print. What is not known is not shown. */
export function Fact({ label, value, children }: { label: string; value?: string; children?: ReactNode }) {
  if (!value) return null;
  return (
    <View style={styles.fact}>
      <Text size={13} dim style={styles.label}>
        {label}
      </Text>
      <Text size={13} align="end" selectable style={styles.value}>
        {value}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { flexGrow: 1 },
  // A long number breaks rather than push what follows it off the card.
  value: { flexShrink: 1, minWidth: 0 },
});
