import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** What one side of a page holds once it has been loaded. */
export const SideCards = ({ children }: { children: ReactNode }) => (
  <View style={styles.cards}>{children}</View>
);

const styles = StyleSheet.create({ cards: { gap: 12, paddingBottom: 32 } });
