import { ScrollView, Text, View } from 'react-native';
import { defineModule } from '../../src/core/shell/module';
import { about } from '../../src/modules/about/record';

const names = Array.from({ length: 50 }, (_, index) => `Device ${index + 1}`);

function PlainRows() {
  return (
    <ScrollView>
      {names.map((name) => (
        <View key={name} style={{ padding: 20 }}>
          <Text>{name}</Text>
        </View>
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
