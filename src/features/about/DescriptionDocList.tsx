import { Text } from 'react-native';

export function DescriptionDocList() {
  return <Text>What's New</Text>;
}
