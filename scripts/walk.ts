import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { hostModules } from '../standin/entries';
import type { PhoneSettings } from '../standin/phone';
import { placesIn } from '../standin/ways';
import { startBrowser } from './walkBrowser';
import { visit, visitGallery } from './walkEntry';
import { tryFailures } from './walkFailures';
import { servePreview } from './walkPreview';

const usage = `
npm run walk                      goes to every screen and the gallery of every module, and fails when one does not come up clean
npm run walk -- PLACE [PARAMS]    goes to one, an entry or what standin/ways.ts names, and saves a picture;
                                  PARAMS are launch parameters as JSON
npm run walk -- --failures [PLACE]   lets each call of the cloud fail there in every way, and fails where nobody could go on

  --picture FILE     where to (dist/walk/PLACE.png)
  --press TEXT       presses what bears this text, or that of this key, before the picture; may be given several times
  --language ar  --country TH  --width 320  --font 1.3  --dark  --ios  --mainland
  --language en-XA   English in brackets and 40 % longer: also fails on what is glued or no text of ours
`;
const atOnce = 6;

const { values: options, positionals } = parseArgs({
  args: process.argv.slice(3),
  allowPositionals: true,
  options: {
    picture: { type: 'string' },
    press: { type: 'string', multiple: true },
    language: { type: 'string' },
    country: { type: 'string' },
    width: { type: 'string' },
    font: { type: 'string' },
    dark: { type: 'boolean' },
    ios: { type: 'boolean' },
    mainland: { type: 'boolean' },
    failures: { type: 'boolean' },
    help: { type: 'boolean' },
  },
});

const places = Object.keys(hostModules).flatMap(placesIn);
const [name, params] = positionals;
const walk = options.failures ? walkFailures : name ? takePicture : walkAll;
if (options.help) console.log(usage);
else process.exitCode = (await walk()) ? 0 : 1;

async function takePicture() {
  const place = placeCalled(name);
  const picture = resolve(options.picture ?? `dist/walk/${name}.png`);
  // A press may lead on into another module.
  const staysThere = place.ways.length === 0 && !options.press;
  const faults = await onPhones(staysThere ? place.module : undefined, (browser, address) =>
    visit(browser, address, {
      ...place,
      params: params ? JSON.parse(params) : undefined,
      phone: phoneOf(options),
      ways: [...place.ways, { press: options.press ?? [] }],
      picture,
    }),
  );
  report(name, faults);
  console.log(picture);
  return faults.length === 0;
}

function walkFailures() {
  const place = name ? placeCalled(name) : undefined;
  return tryFailures(place ? [place.module] : Object.keys(hostModules), place);
}

/** Two modules may have a screen of the same name: then the module stands before it, as in "share/EnterAccount". */
function placeCalled(name: string) {
  const [place, other] = places.filter((each) => [each.name, `${each.module}/${each.name}`].includes(name));
  if (!place) throw new Error(`There is no entry "${name}", and standin/ways.ts names no such place`);
  if (other) throw new Error(`Say which: ${place.module}/${name} or ${other.module}/${name}`);
  return place;
}

async function walkAll() {
  const left = [...places];
  const galleries = Object.keys(hostModules);
  const total = left.length + galleries.length;
  let failed = 0;
  await onPhones(undefined, async (browser, address) => {
    const next = async (): Promise<void> => {
      const place = left.shift();
      if (!place) return;
      const faults = await visit(browser, address, { ...place, phone: phoneOf(options) });
      if (faults.length) failed++;
      report(place.name, faults);
      return next();
    };
    await Promise.all(Array.from({ length: atOnce }, next));
    for (const look of galleries) {
      const faults = await visitGallery(browser, address, look);
      if (faults.length) failed++;
      report(`gallery of ${look}`, faults);
    }
  });
  console.log(failed ? `${failed} of ${total} pages failed` : `All ${total} pages came up clean`);
  return failed === 0;
}

async function onPhones<T>(
  onlyModule: string | undefined,
  walk: (browser: Awaited<ReturnType<typeof startBrowser>>, address: string) => Promise<T>,
) {
  const server = await servePreview(onlyModule);
  try {
    const browser = await startBrowser();
    return await walk(browser, server.address).finally(() => browser.close());
  } finally {
    await server.stop();
  }
}

function phoneOf({
  language,
  country,
  width,
  font,
  dark,
  ios,
  mainland,
}: typeof options): Partial<PhoneSettings> {
  return {
    ...(language && { language }),
    ...(country && { country }),
    ...(width && { width: Number(width) }),
    ...(font && { fontScale: Number(font) }),
    ...(dark && { darkMode: true }),
    ...(ios && { system: 'ios' }),
    ...(mainland && { mainland: true }),
  };
}

function report(entry: string, faults: string[]) {
  console.log(`${faults.length ? '✗' : '✓'} ${entry}`);
  for (const fault of faults) console.log(`    ${fault.replaceAll('\n', '\n    ')}`);
}
