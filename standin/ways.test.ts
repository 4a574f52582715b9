import { readdirSync } from 'node:fs';
import type { ModuleRecord } from '../src/core/shell/record';
import { hostModules } from './entries';
import { placesIn } from './ways';

const folders = readdirSync('src/modules', { withFileTypes: true }).filter((entry) => entry.isDirectory());

test.each(folders.map(({ name }) => name))(
  'the host knows %s, and each of its screens can be walked to',
  (module) => {
    const [record] = Object.values(require(`../src/modules/${module}/record`)) as ModuleRecord[];
    const reached = [...Object.values(record.entries), ...placesIn(module).map(({ route }) => route)];

    expect(Object.keys(hostModules[module].entries).sort()).toEqual(Object.keys(record.entries).sort());
    expect(Object.keys(record.routes).filter((route) => !reached.includes(route))).toEqual([]);
  },
);
