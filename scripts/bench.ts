import { type HostEntry, hostModules } from '../standin/entries';
import { timeStarts } from './bench/starts';
import { type Bundle, buildBundles } from './bundler';
import { moduleFiles } from './sources';

const seconds = 60;

const sampler = { cid: 'sampler', deviceId: 'sampler-1', channelId: '0', productId: 'sampler' };

/** Small modules of this folder's own to hold others against, each with one entry of the same name. */
const yardsticks: Record<string, HostEntry['example']> = {
  empty: undefined,
  plainRows: undefined,
  kitRows: undefined,
  panelRows: sampler,
  panelWidgets: sampler,
};

/** What a start may take: times an empty module's, and answers of the cloud that are waited for one after another. */
const timesEmpty = 1.5;
const cloudAnswers: Record<string, number> = { panel: 2 };
/** What a screen of 60 rows or widgets may take, times one of plain texts that can be pressed. */
const timesPlain = { rows: 2, widgets: 2.5 };

for (const [name, example] of Object.entries(yardsticks)) {
  hostModules[name] = { key: name, title: name, entries: { [name]: { title: name, example } } };
}
const bundles = await buildBundles('android', {
  ...moduleFiles(),
  ...Object.fromEntries(Object.keys(yardsticks).map((name) => [name, `scripts/bench/${name}.tsx`])),
});
const times = await timeStarts(bundles, seconds);
const excesses: string[] = [];

print(
  'From the opening of a module to its first screen that can be used',
  bundles.slice(1).map((module) => {
    const { name } = module;
    const { cold, loaded, cloudAnswers: answers } = times[name];
    const ratio = cold / times.empty.cold;
    if (!(name in yardsticks)) {
      check(ratio, timesEmpty, `${name} takes too long, measured by an empty module`);
      check(answers, cloudAnswers[name] ?? 1, `${name} waits for too many answers of the cloud`);
    }
    const texts = textSize(module);
    return {
      module: name,
      'code kB': (module.code.length - texts) / 1000,
      'texts kB': texts / 1000,
      'cold ms': cold,
      'times empty': ratio,
      'with base ms': loaded,
      'cloud answers': String(answers),
    };
  }),
);
const rows = times.kitRows.loaded / times.plainRows.loaded;
const widgets = times.panelWidgets.loaded / times.panelRows.loaded;
console.log(`
Against 60 plain texts that can be pressed, 60 rows take ${rows.toFixed(1)} times as long and 60 widgets of a panel ${widgets.toFixed(1)} times`);
check(rows, timesPlain.rows, 'rows take too long');
check(widgets, timesPlain.widgets, 'widgets take too long');

for (const excess of excesses) console.log(`✗ ${excess}`);
process.exit(excesses.length ? 1 : 0);

function check(value: number, limit: number, excess: string) {
  if (value > limit) excesses.push(`${excess}: ${Number(value.toFixed(2))}, at most ${limit}`);
}

function textSize({ files }: Bundle) {
  return [...files].reduce((sum, [path, { size }]) => (path.startsWith('src/texts/') ? sum + size : sum), 0);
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
