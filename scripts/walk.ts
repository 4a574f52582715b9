import { resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { hostModules, moduleOf } from '../standin/entries';
import type { PhoneSettings } from '../standin/phone';
import { startBrowser } from './walkBrowser';
import { visit, visitGallery } from './walkEntry';
import { servePreview } from './walkPreview';

const usage = `
npm run walk                      opens every entry and the gallery of every module, and fails when one does not come up clean
npm run walk -- ENTRY [PARAMS]    opens one, with launch parameters as JSON, and saves a picture

  --picture FILE     where to (dist/walk/ENTRY.png)
  --press TEXT       presses what bears this text before the picture; may be given several times
  --language ar  --country TH  --width 320  --font 1.3  --dark  --ios  --mainland
  --language en-XA   English in brackets and 40 % longer: also fails on what is cut, glued or no text of ours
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
    help: { type: 'boolean' },
  },
});

const [entry, params] = positionals;
if (options.help) console.log(usage);
else process.exitCode = (await (entry ? takePicture() : walkAll())) ? 0 : 1;

async function takePicture() {
  const picture = resolve(options.picture ?? `dist/walk/${entry}.png`);
  const faults = await onPhones(moduleOf(entry), (browser, address) =>
    visit(browser, address, {
      entry,
      params: params ? JSON.parse(params) : undefined,
      phone: phoneOf(options),
      presses: options.press,
      picture,
    }),
  );
  report(entry, faults);
  console.log(picture);
  return faults.length === 0;
}

async function walkAll() {
  const entries = Object.values(hostModules).flatMap((module) => Object.keys(module.entries));
  const galleries = Object.keys(hostModules);
  const total = entries.length + galleries.length;
  let failed = 0;
  await onPhones(undefined, async (browser, address) => {
    const next = async (): Promise<void> => {
      const entry = entries.shift();
      if (!entry) return;
      const faults = await visit(browser, address, { entry, phone: phoneOf(options) });
      if (faults.length) failed++;
      report(entry, faults);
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
