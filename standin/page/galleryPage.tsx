import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../src/core/ui/Text';
import { Screen, type ScreenProps } from '../../src/device/components/Screen';

export const longTitle = 'Benachrichtigungseinstellungen der Überwachungskamera im Eingangsbereich';

export function Page({ title, children, ...rest }: { title: string; children: ReactNode } & ScreenProps) {
  return (
    <Screen header={{ title }} {...rest}>
      <View style={styles.page}>{children}</View>
    </Screen>
  );
}

export function Case({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.case}>
      <Text size={12} dim>
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 16 }, case: { gap: 10 } });
