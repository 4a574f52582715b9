import type { ModuleRecord } from '../src/core/shell/record';
import { hostModules } from './entries';
import { placesIn } from './ways';

test.each(Object.keys(hostModules))('each screen of %s can be walked to', (module) => {
  const [record] = Object.values(require(`../src/modules/${module}/record`)) as ModuleRecord[];
  const reached = [...Object.values(record.entries), ...placesIn(module).map(({ route }) => route)];

  expect(Object.keys(record.routes).filter((route) => !reached.includes(route))).toEqual([]);
});
