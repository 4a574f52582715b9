import { Pressable, ScrollView, Text } from 'react-native';

export const names = Array.from({ length: 60 }, (_, index) => `Device ${index + 1}`);

/** The least that a screen of rows can be: texts that can be pressed. */
export const PlainRows = () => (
  <ScrollView>
    {names.map((name) => (
      <Pressable key={name} onPress={() => undefined} style={{ padding: 20 }}>
        <Text>{name}</Text>
      </Pressable>
    ))}
  </ScrollView>
);
