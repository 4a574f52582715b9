import type { Browser, ConsoleMessage, Frame, Page } from 'playwright-core';
import { exampleOf } from '../standin/entries';
import { madeUp } from '../standin/madeUpLanguage';
import type { PhoneSettings } from '../standin/phone';
import { misfits } from './walkTexts';

export interface Visit {
  entry: string;
  /** Launch parameters; without them the host's own example. */
  params?: Record<string, unknown>;
  phone?: Partial<PhoneSettings>;
  /** Texts to press, one after the other, once the first screen is there. */
  presses?: string[];
  /** The file that a picture of the phone goes to. */
  picture?: string;
}

const patience = 20_000;

/** Opens an entry on a phone of its own and resolves with everything that went wrong. */
export function visit(browser: Browser, address: string, visit: Visit) {
  return faultsOn(browser, address, async (page) => {
    const frame = await walk(page, visit);
    const faults = await unanswered(page);
    if (visit.phone?.language === madeUp) faults.push(...(await misfits(frame)));
    if (await page.locator('.covered').count()) faults.push("stays under the host's loading view");
    return faults;
  });
}

/** Opens the menu of components as a module draws it. */
export function visitGallery(browser: Browser, address: string, look: string) {
  return faultsOn(browser, `${address}galleryPhone.html?look=${look}`, async (page) => {
    await page.getByRole('button', { name: 'Button' }).waitFor({ timeout: patience });
    return [];
  });
}

async function faultsOn(browser: Browser, address: string, walk: (page: Page) => Promise<string[]>) {
  const faults: string[] = [];
  const page = await browser.newPage({ viewport: { width: 1280, height: 900 }, deviceScaleFactor: 2 });
  page.on('pageerror', (error) => faults.push(`threw ${error.stack ?? error}`));
  page.on('console', (message) => {
    if (message.type() === 'error' && !isMissingPicture(message)) faults.push(`logged ${message.text()}`);
  });
  try {
    await page.goto(address);
    faults.push(...(await walk(page)));
  } catch (error) {
    faults.push(error instanceof Error ? error.message : String(error));
  } finally {
    await page.close();
  }
  return faults;
}

async function walk(
  page: Page,
  { entry, params = exampleOf(entry), phone = {}, presses = [], picture }: Visit,
) {
  const id = await page.evaluate(
    ([entry, params, phone]) => {
      Object.assign(window.standin.phone, phone);
      return window.standin.open(entry, params);
    },
    [entry, params, phone] as const,
  );
  const frame = page.frame(id)!;
  try {
    await firstScreen(frame);
    for (const text of presses) {
      await frame.getByText(text).first().click({ timeout: patience });
      await settled(frame);
    }
  } finally {
    if (picture) await page.locator('#screen').screenshot({ path: picture });
  }
  return frame;
}

/** The navigator names the document after its route, so until then nothing but the start has been drawn. */
async function firstScreen(frame: Frame) {
  // biome-ignore lint/performance/useDomNodeTextContent: what cannot be seen does not count
  const isThere = () => document.title !== 'Container' && /\S/.test(document.body.innerText);
  try {
    await frame.waitForFunction(isThere, undefined, { timeout: patience });
  } catch {
    const shown = (await frame.locator('body').innerText()).trim();
    throw new Error(shown ? `has no first screen, only "${shown}"` : 'stays blank');
  }
  await settled(frame);
}

/** Waits until nothing loads any more and a moving card has come to rest. */
async function settled(frame: Frame) {
  const isBusy = () => document.querySelector('[role="progressbar"]') !== null;
  await frame.waitForTimeout(500);
  try {
    await frame.waitForFunction(`!(${isBusy})()`, undefined, { timeout: patience });
  } catch {
    throw new Error('never stops loading');
  }
}

/** What the modules asked and the stand-in could not answer. */
async function unanswered(page: Page) {
  const log = await page.evaluate(() => window.standin.log);
  return log
    .filter((entry) => 'reply' in entry && JSON.stringify(entry.reply).includes('does not know'))
    .map((entry) => `went unanswered: ${JSON.stringify(entry)}`);
}

/** Pictures lie on the maker's own server; the screens draw something in place of those that do not come. */
function isMissingPicture(message: ConsoleMessage) {
  return /^https:\/\/[\w.-]+\.standin\.test\//.test(message.location().url);
}
