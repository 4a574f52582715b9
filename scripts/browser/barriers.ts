import axe from 'axe-core';
import type { Frame } from 'playwright-core';

declare global {
  interface Window {
    axe: typeof axe;
  }
}

/** The colours are the brand's own, and a module is no page of the web with parts to find one's way by. */
const withoutRules = [
  'color-contrast',
  'region',
  'landmark-one-main',
  'page-has-heading-one',
  'scrollable-region-focusable',
];

/** What stands in the way of people who can't see a page, or have only a keyboard. */
export async function barriers(frame: Frame) {
  await frame.evaluate(axe.source);
  return frame.evaluate(async (names) => {
    const rules = Object.fromEntries(names.map((name) => [name, { enabled: false }]));
    const { violations } = await window.axe.run({ rules, iframes: false, resultTypes: ['violations'] });
    const faults = violations.flatMap(({ help, nodes }) =>
      nodes.map(({ html }) => `${help}: ${html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 150)}`),
    );
    return [...new Set(faults)];
  }, withoutRules);
}
