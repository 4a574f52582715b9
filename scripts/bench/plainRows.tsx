import { Pressable, ScrollView, Text } from 'react-native';
import { defineModule } from '../../src/core/shell/module';
import { about } from '../../src/modules/about/record';

const names = Array.from({ length: 50 }, (_, index) => `Device ${index + 1}`);

function PlainRows() {
  return (
    <ScrollView>
      {names.map((name) => (
        <Pressable key={name} onPress={() => undefined} style={{ padding: 20 }}>
          <Text>{name}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

defineModule({
  ...about,
  entries: { plainRows: 'Rows' },
  routes: { Rows: { component: PlainRows } },
  start: [],
});
