/*
 * Builds the overlay for one page from its data alone and keeps no state. The back button calls
 * the close function it is given, while the other buttons run the handlers that the page brings
 * along.
 */
import type { Page } from '../world';
import { element } from './deskElement';

/** A page that lies over the modules. It only says what it stands for and offers the ways on. */
export function drawPage({ id, title, url, facts, answers }: Page, close: () => void) {
  const back = element(
    'button',
    { className: 'back', type: 'button', ariaLabel: 'Back', onclick: close },
    '‹',
  );
  // Each fact becomes a term and its value, flattened into one run because a dl takes them as
  // siblings.
  const told = Object.entries(facts).flatMap(([name, value]) => [
    element('dt', {}, name),
    element('dd', {}, value),
  ]);
  // A url marks an outside page; the same test decides whether the address is shown below.
  const note = url ? 'This page lies outside the modules.' : 'This is a page of the host app.';
  // The label is the key, so the buttons stand in the order in which the answers were written.
  const buttons = Object.entries(answers).map(([label, press]) =>
    element('button', { type: 'button', onclick: press }, label),
  );
  return element(
    'section',
    { id, className: 'page', ariaLabel: title },
    element('header', {}, back, element('h1', {}, title)),
    url && element('p', { className: 'address' }, url),
    element('dl', {}, ...told),
    element('p', { className: 'nothing' }, note),
    ...buttons,
  );
}
