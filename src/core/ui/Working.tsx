import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { Spinner } from './Spinner';

/** What a button says or shows, behind a spinner while it works; the button keeps its size. */
export function Working({
  busy,
  color,
  children,
}: {
  busy: boolean;
  color?: ColorValue;
  children: ReactNode;
}) {
  if (!busy) return children;
  return (
    <View>
      <View style={styles.hidden}>{children}</View>
      <View style={styles.spinner}>
        <Spinner silent size={20} color={color} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
