import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { appFiles } from '../artwork/appFiles';
import { files } from '../artwork/files';
import { startBrowser } from './startBrowser';

const root = resolve(import.meta.dirname, '..');
const folder = join(root, 'dist/pictures');

for (const [file, code] of Object.entries(appFiles)) writeFileSync(join(root, file), code);

rmSync(folder, { recursive: true, force: true });
const browser = await startBrowser();
try {
  for (const scale of [2, 3]) {
    const page = await browser.newPage({ deviceScaleFactor: scale });
    for (const [name, draw] of Object.entries(files)) {
      if (scaleOf(name) !== scale) continue;
      const file = join(folder, name);
      mkdirSync(dirname(file), { recursive: true });
      await page.setContent(`<body style="margin:0">${draw()}`);
      await page.locator('svg').first().screenshot({ path: file, omitBackground: true });
    }
  }
} finally {
  await browser.close();
}
console.log(`${Object.keys(files).length} pictures in ${folder}`);

/** Some names tell how many pixels a point has; the others are made for the sharpest phones. */
function scaleOf(name: string) {
  return name.includes('@2x') ? 2 : 3;
}
