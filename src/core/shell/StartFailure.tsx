import { Button, StyleSheet, Text, View } from 'react-native';
import { host } from '../bridge/operations';

/** Stands in for the first screen when the host did not answer what the module cannot do without. */
export function StartFailure({ onTryAgain }: { onTryAgain: () => void }) {
  return (
    <View style={styles.page}>
      <Text>The page could not be opened.</Text>
      <Button title="Try again" onPress={onTryAgain} />
      <Button title="Close" onPress={() => host.exitApp()} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
});
