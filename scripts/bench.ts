import { hostModules } from '../standin/entries';
import { timeStarts } from './bench/starts';
import { type Bundle, buildBundles } from './bundler';
import { moduleFiles } from './moduleFiles';

const seconds = 45;

/** Small modules of this folder's own to hold others against, each with one entry of the same name. */
const yardsticks = ['empty', 'plainRows', 'kitRows'];

for (const name of yardsticks) {
  hostModules[name] = { key: name, title: name, entries: { [name]: { title: name } } };
}
const bundles = await buildBundles('android', {
  ...moduleFiles(),
  ...Object.fromEntries(yardsticks.map((name) => [name, `scripts/bench/${name}.tsx`])),
});
const times = await timeStarts(bundles, seconds);

print(
  'Modules: at most 150 kB of code, and 1.5 times as long to the first screen as an empty one',
  bundles.slice(1).map((module) => {
    const { evaluated, drawn } = times[module.name];
    const texts = textSize(module);
    return {
      module: module.name,
      'code kB': (module.code.length - texts) / 1000,
      'texts kB': texts / 1000,
      'evaluated ms': evaluated,
      'first screen ms': drawn,
      'times empty': drawn / times.empty.drawn,
    };
  }),
);
print('Lists: a screen of 50 rows takes at most twice as long as one of 50 plain views and texts', [
  {
    list: '50 rows',
    'first screen ms': times.kitRows.drawn,
    'times plain': times.kitRows.drawn / times.plainRows.drawn,
  },
]);
process.exit();

function textSize({ files }: Bundle) {
  return [...files].reduce((sum, [path, size]) => (path.startsWith('src/texts/') ? sum + size : sum), 0);
}

function print(title: string, rows: Record<string, string | number>[]) {
  const columns = Object.keys(rows[0]);
  const cell = (value: string | number) => (typeof value === 'number' ? value.toFixed(1) : value);
  console.log(`\n${title}\n`);
  for (const row of [columns, ...rows.map((row) => Object.values(row).map(cell))]) {
    console.log(
      row
        .map((text, column) => (column ? text.padStart(columns[column].length + 2) : text.padEnd(10)))
        .join(''),
    );
  }
}
