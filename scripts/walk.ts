import { hostModules } from '../standin/entries';
import { servePreview } from './browser/preview';
import { createBrowserWalker, newPhone, visitGallery } from './browser/walker';
import { startBrowser } from './startBrowser';
import { readOptions, usage } from './walkOptions';
import { pageOf, report, type Tell, visit } from './walkRoad';

const atOnce = 6;

const { options, place, phone, staysAtEntry, tripsOn } = readOptions({});

if (options.help)
  console.log(`
npm run walk                      goes to every screen and the gallery of every module, and fails when one does not come up clean
npm run walk -- PLACE [PARAMS]    goes to one, an entry or what standin/ways.ts names, and saves a picture;
                                  PARAMS are launch parameters as JSON
${usage}: also fails on what is glued or no text of ours
`);
else process.exitCode = (await report(walk)) ? 0 : 1;

async function walk(tell: Tell) {
  const trips = tripsOn([phone]);
  // A gallery looks the same on every phone.
  const galleries = place || Object.keys(phone).length ? [] : Object.keys(hostModules);
  const server = await servePreview(staysAtEntry ? place?.module : undefined);
  try {
    const browser = await startBrowser();
    const phones = Array.from({ length: Math.min(atOnce, trips.length) }, async () => {
      const page = await newPhone(browser);
      for (let trip = trips.shift(); trip; trip = trips.shift()) {
        const { road, pictures } = trip;
        const walker = createBrowserWalker(page, server.address, trip);
        let at = 0;
        for await (const faults of visit(walker, road)) {
          tell(pageOf(trip, road[at]), faults);
          const path = pictures[at++];
          if (path) await page.locator('#screen').screenshot({ path });
          if (path && place) console.log(path);
        }
        walker.end();
      }
      for (let look = galleries.shift(); look; look = galleries.shift())
        tell(`gallery of ${look}`, await visitGallery(page, server.address, look));
    });
    await Promise.all(phones).finally(() => browser.close());
  } finally {
    await server.stop();
  }
}
