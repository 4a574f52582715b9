import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

export function startBrowser() {
  const executablePath = process.env.CHROMIUM ?? onPath();
  if (!executablePath) throw new Error('No Chromium on the PATH; name one in the setting CHROMIUM');
  return chromium.launch({ executablePath });
}

function onPath() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync);
}
