import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import type { Page } from 'playwright-core';
import { hostModules } from '../standin/entries';
import type { PhoneSettings } from '../standin/phone';
import { type Place, placesIn, roadsTo, roadTo } from '../standin/ways';
import { startBrowser } from './walkBrowser';
import { type Finding, newPhone, visit, visitGallery } from './walkEntry';
import { tryFailures } from './walkFailures';
import { servePreview } from './walkPreview';

const usage = `
npm run walk                      goes to every screen and the gallery of every module, and fails when one does not come up clean
npm run walk -- PLACE [PARAMS]    goes to one, an entry or what standin/ways.ts names, and saves a picture;
                                  PARAMS are launch parameters as JSON
npm run walk -- --failures [PLACE]   lets each call of the cloud fail there in every way, and fails where nobody could go on

  --picture FILE     where to (dist/walk/PLACE.png)
  --pictures FOLDER  saves one of every screen, where no place is named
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
    pictures: { type: 'string' },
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
  const road = roadTo(place, places);
  if (options.press)
    road.push({
      ...place,
      name: options.press.join(', '),
      ways: [...place.ways, { from: place.name, press: options.press }],
    });
  // A press may lead on into another module.
  const staysThere = place.ways.length === 0 && !options.press;
  const failed = await onPhones(1, staysThere ? place.module : undefined, async (page, address) =>
    report(
      await visit(page, address, {
        road,
        params: params ? JSON.parse(params) : undefined,
        phone: phoneOf(options),
        pictureOf: (place) => (place === road.at(-1) ? picture : undefined),
      }),
    ),
  );
  console.log(picture);
  return failed === 0;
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
  const { pictures } = options;
  const pictureOf = ({ module, name }: Place) => pictures && resolve(pictures, module, `${name}.png`);
  const roads = roadsTo(places);
  // A gallery looks the same on every phone.
  const galleries = Object.keys(phoneOf(options)).length ? [] : Object.keys(hostModules);
  const total = places.length + galleries.length;
  const failed = await onPhones(atOnce, undefined, async (page, address) => {
    let failed = 0;
    for (let road = roads.shift(); road; road = roads.shift())
      failed += report(await visit(page, address, { road, phone: phoneOf(options), pictureOf }));
    for (let look = galleries.shift(); look; look = galleries.shift())
      failed += report([await visitGallery(page, address, look)]);
    return failed;
  });
  console.log(failed ? `${failed} of ${total} pages failed` : `All ${total} pages came up clean`);
  return failed === 0;
}

/** Serves the preview while this many phones are in use at the same time, and resolves with how many places failed. */
async function onPhones(
  count: number,
  onlyModule: string | undefined,
  walk: (page: Page, address: string) => Promise<number>,
) {
  const server = await servePreview(onlyModule);
  try {
    const browser = await startBrowser();
    const phones = Array.from({ length: count }, async () => walk(await newPhone(browser), server.address));
    const failed = await Promise.all(phones).finally(() => browser.close());
    return failed.reduce((sum, each) => sum + each, 0);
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

/** Tells how many places failed. */
function report(findings: Finding[]) {
  for (const { name, faults } of findings) {
    console.log(`${faults.length ? '✗' : '✓'} ${name}`);
    for (const fault of faults) console.log(`    ${fault.replaceAll('\n', '\n    ')}`);
  }
  return findings.filter(({ faults }) => faults.length).length;
}
