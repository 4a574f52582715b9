import { ScrollView } from 'react-native';
import { defineModule } from '../../src/core/shell/module';
import { ListItem } from '../../src/device/components/ListItem';
import { about } from '../../src/modules/about/record';
import { names } from './rows';

const KitRows = () => (
  <ScrollView>
    {names.map((name) => (
      <ListItem key={name} onPress={() => undefined}>
        {name}
      </ListItem>
    ))}
  </ScrollView>
);

defineModule({ ...about, entries: { kitRows: 'Rows' }, routes: { Rows: { component: KitRows } }, start: [] });
