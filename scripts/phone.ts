import { mkdirSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { hostModules } from '../standin/entries';
import { createHeadlessPhone } from '../standin/headless/phone';
import { newPhone, type PhoneSettings, screenHeight } from '../standin/phone';
import { roadsTo } from '../standin/ways';
import { type Platform, platforms } from './bundler';
import { builtBundle, bundlesOf } from './bundles';
import { walkOnPhones } from './phone/workers';
import { startBrowser } from './walkBrowser';
import { placeCalled, places, readOptions, roadBy, usage } from './walkOptions';
import { report } from './walkRoad';

const { options, name, params, phone } = readOptions({});
const systems = phone.system || name ? [phone.system ?? newPhone.system] : platforms;

if (options.help)
  console.log(`
npm run phone                      goes to every screen on phones of both systems, and fails when one is not as it should be
npm run phone -- PLACE [PARAMS]    goes to one, an entry or what standin/ways.ts names, and saves a picture;
                                   PARAMS are launch parameters as JSON
${usage}
`);
else process.exit((await (name ? takePicture() : walkAll())) ? 0 : 1);

async function takePicture() {
  const place = placeCalled(name);
  const [system] = systems;
  // A press may lead on into another module.
  const staysThere = place.ways.length === 0 && !options.press;
  await bundlesOf(system, staysThere ? [place.module] : undefined);
  const draw = startDrawing();
  const errand = { road: roadBy(place, options.press), phone: { ...phone, system }, params, draws: true };
  for await (const { sights } of walkOnPhones([errand])) {
    const picture = resolve(options.picture ?? `dist/phone/${name}.png`);
    await (await draw)(sights.at(-1)!.page!, picture, phone);
    console.log(picture);
    return sights.map((sight) => report(sight)).every(Boolean);
  }
}

async function walkAll() {
  const { pictures } = options;
  const sound: boolean[] = [];
  for (const system of systems) sound.push(...(await checkEntries(system)));
  const draw = pictures && (await startDrawing());
  const errands = systems.flatMap((system) =>
    roadsTo(places).map((road) => ({ road, phone: { ...phone, system }, draws: Boolean(pictures) })),
  );
  for await (const { errand, sights } of walkOnPhones(errands)) {
    const { system } = errand.phone;
    for (const { place, faults, page } of sights) {
      sound.push(report({ place: `${system.padEnd(7)} ${place}`, faults }));
      if (draw && page) await draw(page, resolve(pictures, system, `${place}.png`), phone);
    }
  }
  const failed = sound.filter((isSound) => !isSound).length;
  console.log(failed ? `${failed} of ${sound.length} places failed` : `All ${sound.length} places are sound`);
  return failed === 0;
}

/** The host must know the entries that the modules register, and no others. */
async function checkEntries(system: Platform) {
  const [, ...modules] = await bundlesOf(system);
  const phone = createHeadlessPhone({ system }, (name) => builtBundle(system, name));
  const sound = modules.map(({ name: module }) => {
    const known = Object.keys(hostModules[module]?.entries ?? {});
    const registered = phone.entriesOf(module);
    const faults = [
      ...registered
        .filter((entry) => !known.includes(entry))
        .map((entry) => `${entry} is missing in the list of the stand-in host`),
      ...known
        .filter((entry) => !registered.includes(entry))
        .map((entry) => `${entry} is not registered, though the stand-in host lists it`),
    ];
    return report({ place: `${system.padEnd(7)} entries of ${module}`, faults });
  });
  phone.end();
  return sound;
}

/** Opens a browser that takes pictures of the pages that show a phone. */
async function startDrawing() {
  const browser = await startBrowser();
  const page = await browser.newPage({ deviceScaleFactor: 2 });
  return async (content: string, file: string, { width = newPhone.width }: Partial<PhoneSettings>) => {
    await page.setViewportSize({ width, height: screenHeight });
    await page.setContent(content);
    mkdirSync(dirname(file), { recursive: true });
    await page.screenshot({ path: file });
  };
}
