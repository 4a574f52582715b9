import { hostModules } from '../standin/entries';
import { timeStarts } from './bench/starts';
import { type Bundle, buildBundles } from './bundler';
import { moduleFiles } from './moduleFiles';

const seconds = 45;

await showStarts();
process.exit();

/** Each module's size, and how much longer its first screen takes than one with nothing but a text. */
async function showStarts() {
  hostModules.empty = { key: 'empty', title: 'Empty', entries: { empty: { title: 'Empty' } } };
  const bundles = await buildBundles('android', { ...moduleFiles(), empty: 'scripts/bench/empty.tsx' });
  const times = await timeStarts(bundles, seconds);
  const rows = bundles.slice(1).map((bundle) => {
    const { evaluated, drawn } = times[bundle.name];
    const texts = textSize(bundle);
    return {
      module: bundle.name,
      'code kB': Math.round((bundle.code.length - texts) / 1000),
      'texts kB': Math.round(texts / 1000),
      'evaluated ms': evaluated.toFixed(1),
      'first screen ms': drawn.toFixed(1),
      'of empty': (drawn / times.empty.drawn).toFixed(2),
    };
  });
  print(rows, 'Aims: 150 kB of code, 1.5 of the empty screen');
}

function textSize({ files }: Bundle) {
  return [...files].reduce((sum, [path, size]) => (path.startsWith('src/texts/') ? sum + size : sum), 0);
}

function print(rows: Record<string, string | number>[], note: string) {
  const lines = [Object.keys(rows[0]), ...rows.map((row) => Object.values(row).map(String))];
  const widths = lines[0].map((_, column) => Math.max(...lines.map((line) => line[column].length)));
  for (const [first, ...numbers] of lines) {
    console.log(
      first.padEnd(widths[0]),
      ...numbers.map((text, column) => text.padStart(widths[column + 1] + 2)),
    );
  }
  console.log(`\n${note}\n`);
}
