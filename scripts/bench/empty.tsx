import { Text } from 'react-native';
import { host } from '../../src/core/bridge/operations';
import { app } from '../../src/core/shell/deviceApp';
import { defineModule } from '../../src/core/shell/module';

/** The least that a module can be: one text in the navigator, with nothing to ask the host before. */
defineModule({
  key: 'empty',
  reportsAs: { name: 'empty', version: '' },
  mainland: false,
  entries: { empty: 'Empty' },
  routes: { Empty: { component: () => <Text>Nothing</Text> } },
  leave: host.exitApp,
  bridge: { values: 'component' },
  texts: { catalogues: [], codeOf: () => 'en' },
  models: { app },
  look: { pressWait: 0, pressedOpacity: 1 },
  start: [],
});
