import { useNavigation } from '@react-navigation/native';
import { Button, StyleSheet, Text, View } from 'react-native';
import { host } from '../../core/bridge/operations';

export function AboutList() {
  const { navigate } = useNavigation<{ navigate: (route: string) => void }>();
  return (
    <View style={styles.page}>
      <Button title="Back" onPress={() => host.exitApp()} />
      <Text>Quvo Life</Text>
      <Button title="What's New" onPress={() => navigate('DescriptionDocList')} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, backgroundColor: '#fff' },
});
