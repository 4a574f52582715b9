import type { Frame } from 'playwright-core';
import { createReader } from '../walkTexts';

declare global {
  interface Window {
    /** All that the modules were told. */
    told: string[];
  }
}

/** What is wrong with the texts of a page in the browser, in the language that it is in. */
export async function misfits(frame: Frame, isMadeUp: boolean) {
  const [told, language] = await frame.evaluate(() => [window.parent.told.join(), window.spoken.language()]);
  const reader = createReader(told, language, isMadeUp);
  const { shown, heard, overlaps } = await frame.evaluate(look);
  const faults = [
    ...shown
      .map(({ text }) => text)
      .concat(heard)
      .flatMap((text) => [...reader.faultsOf(text)]),
    ...shown
      .filter(({ text }) => !reader.isTold(text))
      .flatMap(({ text, isCut, broken }) => [
        ...(isCut ? [`is cut: ${text}`] : []),
        ...broken.map((word) => `breaks within "${word}": ${text}`),
      ]),
    ...overlaps.map(([one, other]) => `lie over each other: ${one} | ${other}`),
  ];
  return [...new Set(faults)];
}

/** Runs in the page, so it can't use anything from outside. */
function look() {
  const isPlanned = document.querySelector('[data-testid="planned"]');
  const elements = isPlanned ? [] : [...texts()];
  // What is only heard, and what stands in an empty field.
  const silent = isPlanned ? [] : [...document.querySelectorAll('[aria-label], [placeholder]')];
  return {
    shown: elements.map((element) => ({
      text: element.textContent?.trim() ?? '',
      isCut: isCut(element),
      broken: brokenWords(element),
    })),
    heard: silent.map(
      (element) => element.getAttribute('aria-label') ?? element.getAttribute('placeholder') ?? '',
    ),
    overlaps: overlaps(elements),
  };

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

  function placeOf(element: HTMLElement) {
    const range = document.createRange();
    range.selectNodeContents(element);
    return range.getBoundingClientRect();
  }

  /** Texts that share a place, though nothing was meant to lie over the page there. */
  function overlaps(elements: HTMLElement[]) {
    const all = elements.map((element) => ({ element, place: placeOf(element) }));
    return all.flatMap(({ element, place }, index) =>
      all
        .slice(index + 1)
        .filter(
          (other) =>
            Math.min(place.right, other.place.right) - Math.max(place.left, other.place.left) > 3 &&
            Math.min(place.bottom, other.place.bottom) - Math.max(place.top, other.place.top) > 4 &&
            !isLaidOver(element, other.element) &&
            !isLaidOver(other.element, element),
        )
        .map((other) => [element.textContent, other.element.textContent]),
    );
  }

  function isLaidOver(element: HTMLElement, other: HTMLElement) {
    for (let box = element; !box.contains(other); box = box.parentElement!) {
      const { position, overflowY } = getComputedStyle(box);
      if (position === 'absolute' || position === 'fixed' || overflowY !== 'visible') return true;
    }
    return false;
  }

  /** Words that go on in the next line. Some scripts have no blanks between theirs. */
  function brokenWords(element: HTMLElement) {
    const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
    const broken: string[] = [];
    while (walker.nextNode()) {
      const node = walker.currentNode;
      const words =
        node.textContent?.matchAll(/[\p{Script=Latin}\p{Script=Cyrillic}\p{Script=Arabic}\p{M}]+/gu) ?? [];
      for (const { 0: word, index } of words) {
        const range = document.createRange();
        range.setStart(node, index);
        range.setEnd(node, index + word.length);
        if (new Set([...range.getClientRects()].map(({ top }) => Math.round(top))).size > 1)
          broken.push(word);
      }
    }
    return broken;
  }

  function isCut(element: HTMLElement) {
    const words = placeOf(element);
    // The blank at the end of a line that breaks hangs over.
    const over = words.height < 2 * Number.parseFloat(getComputedStyle(element).fontSize) ? 1 : 6;
    for (let box = element; box !== document.body; box = box.parentElement!) {
      const { overflowX, overflowY } = getComputedStyle(box);
      const { left, right, top, bottom } = box.getBoundingClientRect();
      // What is scrolled out of sight can be scrolled back.
      if (overflowX === 'auto') return false;
      if (overflowX === 'hidden' && (words.left < left - over || words.right > right + over)) return true;
      if (overflowY === 'auto') return false;
      if (overflowY === 'hidden' && (words.top < top - 1 || words.bottom > bottom + 3)) return true;
    }
    return words.left < -over || words.right > innerWidth + over;
  }
}
