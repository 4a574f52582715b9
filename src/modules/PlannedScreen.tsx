import { useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

/** Holds the place of a screen that is still to come, so that every way to it can be walked already. */
export function PlannedScreen() {
  const { name, params } = useRoute();
  const { canGoBack, goBack } = useNavigation();
  return (
    <SafeAreaView style={styles.page}>
      {canGoBack() && (
        <Pressable accessibilityRole="button" onPress={goBack}>
          <Text>Back</Text>
        </Pressable>
      )}
      <Text accessibilityRole="header" style={styles.name}>
        {name}
      </Text>
      <ScrollView>
        <Text style={styles.params}>{JSON.stringify(params, null, 2)}</Text>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 20, gap: 16, backgroundColor: '#fff' },
  name: { fontSize: 20, fontWeight: '600' },
  params: { fontSize: 13, color: '#667' },
});
