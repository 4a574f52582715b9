import { type HostEntry, hostModules } from '../standin/entries';
import { timeStarts } from './bench/starts';
import { type Bundle, buildBundles } from './bundler';
import { moduleFiles } from './sources';

const sampler = { cid: 'sampler', deviceId: 'sampler-1', channelId: '0', productId: 'sampler' };

/** What a first screen may take, times one of 60 plain texts that can be pressed. */
const mostTimesPlain = 1.4;

/** Small modules of this folder's own, each with one entry of the same name, and what they may take. */
const samples: Record<string, { mostTimesPlain: number; example?: HostEntry['example'] }> = {
  plainRows: { mostTimesPlain: 1 },
  kitRows: { mostTimesPlain: 1.5 },
  panelWidgets: { mostTimesPlain: 2.1, example: sampler },
};

/** How many answers of the cloud may be waited for one after another. */
const mostCloudAnswers: Record<string, number> = { panel: 2, panelWidgets: 2 };

for (const [name, { example }] of Object.entries(samples)) {
  hostModules[name] = { key: name, title: name, entries: { [name]: { title: name, example } } };
}
const bundles = await buildBundles('android', {
  ...moduleFiles(),
  ...Object.fromEntries(Object.keys(samples).map((name) => [name, `scripts/bench/${name}.tsx`])),
});
const timings = await timeStarts(bundles);
const excesses: string[] = [];

print(
  'From the opening of a module to its first screen that can be used',
  bundles.slice(1).map((module) => {
    const { name } = module;
    const { took, cloudAnswers } = timings[name];
    const timesPlain = took / timings.plainRows.took;
    check(
      timesPlain,
      (samples[name] ?? { mostTimesPlain }).mostTimesPlain,
      `${name} takes too long, measured by 60 plain texts`,
    );
    check(cloudAnswers, mostCloudAnswers[name] ?? 1, `${name} waits for too many answers of the cloud`);
    const texts = textSize(module);
    return {
      module: name,
      'code kB': (module.code.length - texts) / 1000,
      'texts kB': texts / 1000,
      'took ms': took,
      'times plain': timesPlain,
      'cloud answers': String(cloudAnswers),
    };
  }),
);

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
