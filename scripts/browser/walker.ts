import type { Browser, ConsoleMessage, Frame, Locator, Page } from 'playwright-core';
import { exampleOf } from '../../standin/entries';
import { unanswered } from '../../standin/log';
import { madeUp } from '../../standin/madeUpLanguage';
import type { PhoneSettings } from '../../standin/phoneSettings';
import { bearerOf, literally, type Name } from '../../standin/spoken';
import type { Place, Way } from '../../standin/ways';
import type { Trip, Walker } from '../walkRoad';
import { keepWhatIsTold } from '../walkTexts';
import { barriers } from './barriers';
import { misfits } from './misfits';

const patience = 20_000;

/** A page with a phone that forgets everything when it is opened anew. One page after another in it is far quicker. */
export async function newPhone(browser: Browser) {
  const page = await browser.newPage({ viewport: { width: 1280, height: 960 }, deviceScaleFactor: 2 });
  await page.addInitScript(() => {
    if (window === window.top) localStorage.clear();
  });
  return page;
}

/** Walks on the phone that a page of the browser shows. */
export function createBrowserWalker(page: Page, address: string, { phone, params }: Omit<Trip, 'road'>) {
  const ear = listen(page);
  let frame: Frame | undefined;
  return {
    async open(end) {
      await page.goto(address);
      await page.evaluate(`window.told = (${keepWhatIsTold})(window.standin)`);
      frame = await openEntry(page, end, params, phone);
    },
    async follow(way) {
      frame = (await follow(page, way)) ?? frame;
    },
    async look({ route }) {
      const isCovered = (await page.locator('.covered').count()) > 0;
      return [
        ...(isCovered ? ["stays under the host's loading view"] : []),
        ...unanswered(await page.evaluate(() => window.standin.log)),
        ...(await faultsIn(frame!, route, phone.language === madeUp)),
      ];
    },
    heard: ear.heard,
    end: ear.end,
  } satisfies Walker & Record<string, unknown>;
}

async function faultsIn(frame: Frame, route: string | undefined, isMadeUp: boolean) {
  try {
    const at = await frame.title();
    return [
      ...(route && at !== route ? [`leads to ${at}, not to ${route}`] : []),
      ...(await barriers(frame)),
      ...(await misfits(frame, isMadeUp)),
    ];
  } catch (reason) {
    // The last press may have closed the module, or has it close in a moment.
    if (frame.isDetached()) return [];
    throw reason;
  }
}

/** Opens the menu of components as a module draws it. */
export async function visitGallery(page: Page, address: string, look: string) {
  const ear = listen(page);
  try {
    await page.goto(`${address}galleryPhone.html?look=${look}`);
    await page.getByRole('button', { name: 'Button', exact: true }).waitFor({ timeout: patience });
    return ear.heard();
  } catch (reason) {
    return [String(reason), ...ear.heard()];
  } finally {
    ear.end();
  }
}

/** Hears what a page throws or logs as an error. */
function listen(page: Page) {
  const faults: string[] = [];
  const onError = (error: Error) => void faults.push(`threw ${error.stack ?? error}`);
  const onMessage = (message: ConsoleMessage) => {
    if (message.type() === 'error' && !isMissingPicture(message)) faults.push(`logged ${message.text()}`);
  };
  page.on('pageerror', onError).on('console', onMessage);
  return {
    heard: () => faults.splice(0),
    end: () => void page.off('pageerror', onError).off('console', onMessage),
  };
}

async function openEntry(
  page: Page,
  { entry, ways }: Place,
  params = exampleOf(entry),
  phone: Partial<PhoneSettings> = {},
) {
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
    const pattern = new RegExp(`^${await patternOn(frame, field)}$`);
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

/** A module may close while it is waited for, or a page of the host's may come to lie over it. The phone may be gone. */
function unlessGone(page: Page, frame: Frame, wait: Promise<void>) {
  const isInFront = (id: string) => window.standin?.screens.at(-1)?.id === id;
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

async function pressOn(content: Locator, pattern: string, name: Name) {
  // What lies under a dialog cannot be pressed.
  const touchables = content.locator(':is([tabindex="0"], button):not([inert] *):visible');
  const said = () =>
    touchables.evaluateAll((elements) =>
      elements.map((element) => element.getAttribute('aria-label') ?? element.textContent),
    );
  const end = Date.now() + patience;
  let fault: unknown = new Error(`offers nothing to press that bears "${name}"`);
  while (Date.now() < end) {
    const index = bearerOf(pattern, await said());
    try {
      // It may be gone by now, or lie under a dialog that has just come up.
      if (index >= 0) return await touchables.nth(index).click({ timeout: patience / 5 });
      await content.page().waitForTimeout(100);
    } catch (reason) {
      fault = reason;
    }
  }
  throw fault;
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

/** Waits until nothing loads any more and a moving card has come to rest. What a dialog lies over may wait for it. */
async function settled(frame: Frame) {
  const isBusy = () =>
    document.querySelector('[role="progressbar"]:not([inert] *), [role="dialog"][aria-hidden="true"]') !==
    null;
  await frame.waitForTimeout(500);
  try {
    await frame.waitForFunction(`!(${isBusy})()`, undefined, { timeout: patience });
  } catch {
    throw new Error('never stops loading');
  }
}

/** Pictures lie on the maker's own server; the screens draw something in place of those that do not come. */
function isMissingPicture(message: ConsoleMessage) {
  return /^https:\/\/[\w.-]+\.standin\.test\//.test(message.location().url);
}
