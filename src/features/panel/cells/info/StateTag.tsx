import { StyleSheet, View } from 'react-native';
import { Text } from '../../../../core/ui/Text';

/** A word on a coloured ground. */
export const StateTag = ({ color, children }: { color: string; children: string }) => (
  <View style={[styles.tag, { backgroundColor: color }]}>
    <Text size={10} bold color="#ffffff">
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({ tag: { borderRadius: 3, paddingHorizontal: 5, paddingVertical: 1 } });
