import { useRef, useState } from 'react';

export interface Page<Row, Next> {
  rows: readonly Row[];
  /** Asks for the page after this one: its number, or the last row's id. There is none at the end of the list. */
  next?: Next;
}

/** Brings the first page, or the one that `next` asks for. */
export type PageSource<Row, Next> = (next?: Next) => Promise<Page<Row, Next>>;

/** `growing` while the next page comes. */
type PageState = 'loading' | 'growing' | 'loaded' | 'failed';

interface Shown<Row, Next = unknown> extends Page<Row, Next> {
  state: PageState;
  /** Why a page did not come. */
  reason?: unknown;
}

/** What a list needs to know of its pages. */
export type Pages<Row> = Shown<Row> & Record<'reload' | 'more' | 'retry', () => void>;

/** A long list, page by page. The last question wins: what an earlier one brings late is not shown. */
export function usePages<Row, Next>(first: PageSource<Row, Next>) {
  const source = useRef(first);
  const running = useRef<{ atEnd: boolean }>(undefined);
  const asked = useRef<Next>(undefined);
  const [drawn, draw] = useState<Shown<Row, Next>>({ rows: [], state: 'loading' });
  // A list may reach its end again before it is drawn with its new rows.
  const shown = useRef(drawn);

  function show(change: Partial<Shown<Row, Next>>) {
    shown.current = { ...shown.current, ...change };
    draw(shown.current);
  }

  /** At least so many rows, if there are as many, as long as somebody waits for them. */
  async function ask(
    from: Next | undefined,
    rows: number,
    isWanted: () => boolean,
  ): Promise<Page<Row, Next>> {
    const page = await source.current(from);
    const missing = rows - page.rows.length;
    if (page.next === undefined || page.rows.length === 0 || missing <= 0 || !isWanted()) return page;
    const others = await ask(page.next, missing, isWanted);
    return { rows: [...page.rows, ...others.rows], next: others.next };
  }

  async function load(from?: Next) {
    const { rows, state } = shown.current;
    const grows = from !== undefined;
    const request = { atEnd: rows.length > 0 && running.current?.atEnd === true };
    running.current = request;
    asked.current = from;
    const coming = grows ? 'growing' : 'loading';
    if (state !== coming) show({ state: coming });
    const isWanted = () => running.current === request;
    // Who comes back to the middle of a long list finds it as long as it was.
    const found = await ask(from, grows ? 0 : rows.length, isWanted).catch((reason: unknown) => ({ reason }));
    if (!isWanted()) return;
    running.current = undefined;
    if ('reason' in found) return show({ state: 'failed', reason: found.reason });
    show({ rows: grows ? [...rows, ...found.rows] : found.rows, next: found.next, state: 'loaded' });
    if (!grows && request.atEnd) more();
  }

  /** A list says only once that its end is reached. While it is read again, that is remembered. */
  function more() {
    const { rows, next, state } = shown.current;
    if (running.current) running.current.atEnd = rows.length > 0;
    else if (next !== undefined && state !== 'failed') load(next);
  }

  return {
    ...drawn,
    /** From the first page on; what is shown stays until that is there. */
    reload: () => load(),
    /** For the end of the list. What failed waits for `retry`: a list may reach its end again and again by itself. */
    more,
    /** Asks again for the page that did not come. */
    retry: () => load(asked.current),
    /** Shows another list in place of this one. */
    turnTo(other: PageSource<Row, Next>) {
      source.current = other;
      show({ rows: [], next: undefined, state: 'loading' });
      load();
    },
  };
}
