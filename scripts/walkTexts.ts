import type { Frame } from 'playwright-core';

/** What a page in the made-up language shows that no other language could follow. */
export async function misfits(frame: Frame) {
  // What people, devices and plans are called is the same everywhere.
  const names = await frame.evaluate(() => {
    const { cloud, host, log } = window.parent.standin;
    return JSON.stringify([cloud.state, host.memory, log]);
  });
  return frame.evaluate(findMisfits, names);
}

/** Runs in the page, so it can't use anything from outside. */
function findMisfits(names: string) {
  if (document.querySelector('[data-testid="planned"]')) return [];
  const brands = /^(Quvo Life|Protect|PayPal|Glintra( \w+)?)$/;
  const faults = new Set<string>();
  for (const element of texts()) {
    const text = element.textContent?.trim() ?? '';
    const { ours, rest } = parted(text);
    const isName = brands.test(text) || names.includes(JSON.stringify(text));
    if (ours === 0 && /[a-z]{3}/i.test(text) && !isName) faults.add(`is no text of ours: ${text}`);
    if (ours > 1 || (ours === 1 && /[\p{L}\p{N}]/u.test(rest))) faults.add(`is glued: ${text}`);
    if (ours > 0 && isCut(element)) faults.add(`is cut: ${text}`);
  }
  return [...faults];

  function texts() {
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const found = new Set<HTMLElement>();
    while (walker.nextNode()) {
      let element = walker.currentNode.parentElement!;
      // A part in another colour stands in a text of its own inside the whole.
      while (element.tagName === 'SPAN') element = element.parentElement!;
      const isDrawn = element.checkVisibility() && element !== document.body;
      if (isDrawn && walker.currentNode.textContent?.trim()) found.add(element);
    }
    return found;
  }

  /** How many bracketed texts stand beside each other, and what lies around them. */
  function parted(text: string) {
    let [ours, depth, rest] = [0, 0, ''];
    for (const letter of text) {
      if (letter === '[' && depth++ === 0) ours++;
      if (depth === 0) rest += letter;
      if (letter === ']') depth--;
    }
    return { ours, rest };
  }

  function isCut(element: HTMLElement) {
    const range = document.createRange();
    range.selectNodeContents(element);
    const words = range.getBoundingClientRect();
    for (let box = element; box !== document.body; box = box.parentElement!) {
      const { overflowX, overflowY } = getComputedStyle(box);
      const { left, right, top, bottom } = box.getBoundingClientRect();
      if (overflowX !== 'visible' && (words.left < left - 1 || words.right > right + 1)) return true;
      if (overflowY === 'hidden' && (words.top < top - 1 || words.bottom > bottom + 3)) return true;
      // What is scrolled out of sight can be scrolled back.
      if (overflowY === 'auto' || overflowY === 'scroll') return false;
    }
    return words.left < -1 || words.right > innerWidth + 1;
  }
}
