import type { Browser, ConsoleMessage, Frame, Locator, Page } from 'playwright-core';
import { exampleOf } from '../standin/entries';
import { madeUp } from '../standin/madeUpLanguage';
import type { PhoneSettings } from '../standin/phone';
import { literally, type Name } from '../standin/spoken';
import type { Way } from '../standin/ways';
import { barriers } from './walkAccess';
import { keepWhatIsTold, misfits } from './walkTexts';

export interface Visit {
  entry: string;
  /** Launch parameters; without them the host's own example. */
  params?: Record<string, unknown>;
  phone?: Partial<PhoneSettings>;
  /** Where to go from the first screen, one after the other. */
  ways?: Omit<Way, 'from'>[];
  /** The screen to which they must lead. */
  route?: string;
  /** The file that a picture of the phone goes to. */
  picture?: string;
}

const patience = 20_000;

/** Opens an entry on a phone of its own and resolves with everything that went wrong. */
export function visit(browser: Browser, address: string, visit: Visit) {
  return faultsOn(browser, address, async (page) => {
    await keepWhatIsTold(page);
    const frame = await walk(page, visit);
    const faults = await unanswered(page);
    faults.push(
      ...(await faultsIn(frame, visit).catch((reason) => {
        // The last press may have closed the module, or has it close in a moment.
        if (frame.isDetached()) return [];
        throw reason;
      })),
    );
    if (await page.locator('.covered').count()) faults.push("stays under the host's loading view");
    return faults;
  });
}

async function faultsIn(frame: Frame, { route, phone }: Visit) {
  const at = await frame.title();
  return [
    ...(route && at !== route ? [`leads to ${at}, not to ${route}`] : []),
    ...(await barriers(frame)),
    ...(await misfits(frame, phone?.language === madeUp)),
  ];
}

/** Opens the menu of components as a module draws it. */
export function visitGallery(browser: Browser, address: string, look: string) {
  return faultsOn(browser, `${address}galleryPhone.html?look=${look}`, async (page) => {
    await page.getByRole('button', { name: 'Button', exact: true }).waitFor({ timeout: patience });
    return [];
  });
}

async function faultsOn(browser: Browser, address: string, walk: (page: Page) => Promise<string[]>) {
  const faults: string[] = [];
  const page = await browser.newPage({ viewport: { width: 1280, height: 960 }, deviceScaleFactor: 2 });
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

/** Resolves with the module in which the way ends. */
async function walk(page: Page, { picture, ...visit }: Visit) {
  try {
    let frame = await openEntry(page, visit);
    for (const way of visit.ways ?? []) frame = (await follow(page, way)) ?? frame;
    return frame;
  } finally {
    if (picture) await page.locator('#screen').screenshot({ path: picture });
  }
}

async function openEntry(page: Page, { entry, params = exampleOf(entry), phone, ways = [] }: Visit) {
  const launch = Object.assign({}, params, ...ways.map((way) => way.launch));
  const settings = Object.assign({}, phone, ...ways.map((way) => way.phone));
  const id = await page.evaluate(
    ([entry, params, phone]) => {
      Object.assign(window.standin.phone, phone);
      return window.standin.open(entry, params);
    },
    [entry, launch, settings] as const,
  );
  const frame = page.frame(id)!;
  await firstScreen(frame);
  return frame;
}

/** Resolves with the module that is then in front, if it is one: a way may lead out to a page of the host or the web. */
async function follow(page: Page, { fill = {}, press }: Omit<Way, 'from'>) {
  for (const [field, text] of Object.entries(fill)) {
    const { frame, content } = await inFront(page);
    const pattern = new RegExp(await patternOn(frame, field));
    await content.getByPlaceholder(pattern).last().fill(text, { timeout: patience });
  }
  for (const name of press) {
    const { frame: opener, content } = await inFront(page);
    await pressOn(content, await patternOn(opener, name), name);
    const { frame } = await inFront(page);
    if (frame) await unlessGone(page, frame, settled(frame));
  }
  // It may be a module that the last press has opened.
  const { frame } = await inFront(page);
  if (frame) await unlessGone(page, frame, firstScreen(frame));
  return frame;
}

/** A module may close while it is waited for, or a page of the host's may come to lie over it. */
function unlessGone(page: Page, frame: Frame, wait: Promise<void>) {
  const isInFront = (id: string) => window.standin.screens.at(-1)?.id === id;
  const isGone = page
    .waitForFunction(`!(${isInFront})(${JSON.stringify(frame.name())})`, undefined, { timeout: 2 * patience })
    .then(
      () => undefined,
      () => wait,
    );
  const whileThere = wait.catch((reason) => {
    if (!frame.isDetached()) throw reason;
  });
  return Promise.race([isGone, whileThere]);
}

async function inFront(page: Page) {
  const find = () =>
    page.evaluate(() => {
      const front = window.standin.screens.at(-1);
      return { id: front?.id ?? '', isModule: Boolean(front && 'entry' in front) };
    });
  let { id, isModule } = await find();
  // The frame of a module that opens comes a moment after it.
  while (isModule && !page.frame(id)) {
    await page.waitForTimeout(50);
    ({ id, isModule } = await find());
  }
  const frame = isModule ? page.frame(id)! : undefined;
  return { frame, content: frame ? frame.locator('body') : page.locator(`[id="${id}"]`) };
}

/** A module says what it is asked for in its own language, the world outside in English. */
const patternOn = async (frame: Frame | undefined, name: Name) =>
  frame ? frame.evaluate((name) => window.spoken.patternOf(name), name) : literally(String(name));

/** Of all that bears the name, presses what says least besides, and of equals what lies on top. */
async function pressOn(content: Locator, pattern: string, name: Name) {
  const touchables = content.locator('[tabindex="0"]:visible, button:visible');
  const find = () =>
    touchables.evaluateAll((elements, pattern) => {
      const lengths = elements.map((element) => {
        const said = [element.getAttribute('aria-label'), element.textContent].find((text) =>
          text?.match(pattern),
        );
        return said?.length ?? Number.POSITIVE_INFINITY;
      });
      const least = Math.min(...lengths);
      return Number.isFinite(least) ? lengths.lastIndexOf(least) : -1;
    }, pattern);
  const end = Date.now() + patience;
  let index = await find();
  while (index < 0 && Date.now() < end) {
    await content.page().waitForTimeout(100);
    index = await find();
  }
  if (index < 0) throw new Error(`offers nothing to press that bears "${name}"`);
  await touchables.nth(index).click({ timeout: patience });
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
