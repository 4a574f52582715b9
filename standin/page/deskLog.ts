/*
 * Mirrors the world's log in a list that can be filtered. The returned function is meant to be
 * called again and again: each call appends rows for new entries and asks the unfinished ones for
 * their outcome. The rows stand in the order of the log, and their number tells where to go on
 * reading.
 */
import type { World } from '../world';
import { element } from './deskElement';
import { createLogRow, type LogRow } from './deskLogRow';

/**
 * The checkboxes are made in this order, and sift finds the box of an entry by its index here.
 */
const kinds = ['bridge', 'cloud', 'event', 'track', 'page'] as const;

/** The live log of what crosses a border. Gives a function that shows what has come since the last time. */
export function createLog(world: World, place: HTMLElement) {
  const filter = element('input', { type: 'search', placeholder: 'Filter the log' });
  const boxes = kinds.map((value) => element('input', { type: 'checkbox', checked: true, value }));
  const chips = boxes.map((box) => element('label', { className: box.value }, box, box.value));
  const clear = element('button', { type: 'button' }, 'Clear');
  const tools = element('header', {}, filter, clear, element('div', {}, ...chips));
  const list = element('ol');
  place.append(tools, list);

  // Never emptied, so entries of a container that has since gone keep their name.
  const askedBy = new Map<string | undefined, string>();
  let rows: LogRow[] = [];
  // Rows without an outcome yet; only these are asked again.
  let waiting: LogRow[] = [];

  function sift({ entry, item }: LogRow) {
    const isWanted = boxes[kinds.indexOf(entry.kind)].checked;
    const sought = filter.value.trim().toLowerCase();
    // The whole entry is searched, not just the visible name. An empty search matches everything.
    item.hidden = !isWanted || !JSON.stringify(entry).toLowerCase().includes(sought);
  }

  // Input events of the search field and the checkboxes bubble up to the header, so one listener
  // serves both.
  tools.addEventListener('input', () => rows.forEach(sift));
  clear.addEventListener('click', () => {
    // The shared array is emptied in place; the rows go at the next call, when the first entries
    // no longer match.
    world.log.length = 0;
  });

  return () => {
    for (const { id, entry } of world.containers) askedBy.set(id, entry);
    // Compares by identity: a first entry other than the drawn one means the log was emptied or
    // begun anew. Two empty sides are equal and change nothing.
    if (world.log[0] !== rows[0]?.entry) {
      rows = [];
      waiting = [];
      list.replaceChildren();
    }
    // Has to be measured before the new rows make the list taller. Within 40 pixels of the end
    // counts as being there, so a reader further up is not pulled down.
    const isAtEnd = list.scrollHeight - list.scrollTop - list.clientHeight < 40;
    // With 5 rows drawn and 7 entries logged, this takes the entries at 5 and 6.
    const added = world.log
      .slice(rows.length)
      .map((entry) => createLogRow(entry, askedBy.get(entry.container)));
    rows.push(...added);
    // settle also writes the outcome into the row, so new rows must pass through here even if they
    // are finished already.
    waiting = [...waiting, ...added].filter((row) => !row.settle());
    added.forEach(sift);
    list.append(...added.map(({ item }) => item));
    if (added.length && isAtEnd) list.scrollTop = list.scrollHeight;
  };
}
