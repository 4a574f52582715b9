import { setTimeout as passed } from 'node:timers/promises';
import { hostModules } from '../standin/entries';
import { createHeadlessPhone } from '../standin/headless/phone';
import { type Platform, platforms } from './bundler';
import { readBundles } from './bundles';

const patience = 10_000;
/** Time for what a first screen sets going, and may fail at. */
const aftermath = 300;

const bundles = readBundles();
const modules = new Set([...bundles.modules, ...Object.keys(hostModules)]);
let total = 0;
let failed = 0;

for (const platform of platforms) {
  for (const module of modules) await visitAll(platform, module);
}
console.log(failed ? `${failed} of ${total} starts failed` : `All ${total} starts came up clean`);
process.exit(failed ? 1 : 0);

async function visitAll(platform: Platform, module: string) {
  const known = hostModules[module]?.entries ?? {};
  const registered = registeredEntries(platform, module);
  const entries = [...new Set([...registered, ...Object.keys(known)])];
  const visits = entries.map((entry) => {
    if (!(entry in known)) return ['is missing in the list of the stand-in host'];
    if (!registered.includes(entry)) return ['is not registered, though the stand-in host lists it'];
    return visit(platform, entry, known[entry].example);
  });
  for (const [index, faults] of (await Promise.all(visits)).entries()) {
    total++;
    if (faults.length) failed++;
    console.log(`${faults.length ? '✗' : '✓'} ${platform.padEnd(7)} ${module.padEnd(7)} ${entries[index]}`);
    for (const fault of faults) console.log(`    ${fault.replaceAll('\n', '\n    ')}`);
  }
}

function registeredEntries(platform: Platform, module: string) {
  if (!bundles.modules.includes(module)) return [];
  const phone = phoneOf(platform);
  const entries = phone.entriesOf(module);
  phone.end();
  return entries;
}

/** Opens an entry on a phone of its own and resolves with everything that went wrong. */
async function visit(platform: Platform, entry: string, params?: Record<string, unknown>) {
  const phone = phoneOf(platform);
  await phone.world.open(entry, params);
  const isThere = await Promise.race([phone.drawn.then(() => true), passed(patience, false)]);
  if (isThere) await passed(aftermath);
  const faults = [...phone.faults];
  const shown = phone.texts().join(' ');
  if (!isThere) faults.push(shown ? `has no first screen, only "${shown}"` : 'stays blank');
  phone.end();
  return faults;
}

function phoneOf(platform: Platform) {
  return createHeadlessPhone({ system: platform, bundlesOf: (module) => bundles.of(platform, module) });
}
