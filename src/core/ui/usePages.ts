import { useRef, useState } from 'react';

export interface Page<Row, Next> {
  rows: readonly Row[];
  /** Asks for the page after this one: its number, or the last row's id. There is none at the end of the list. */
  next?: Next;
}

/** Brings the first page, or the one that `next` asks for. */
export type PageSource<Row, Next> = (next?: Next) => Promise<Page<Row, Next>>;

/** `growing` while the next page comes. */
export type PageState = 'loading' | 'growing' | 'loaded' | 'failed';

interface Shown<Row> {
  rows: readonly Row[];
  state: PageState;
  /** There is no further page. */
  isWhole?: boolean;
}

/** What a list needs to know of its pages. */
export type Pages<Row> = Shown<Row> & Record<'reload' | 'more' | 'retry', () => void>;

/** A long list, page by page. The last question wins: what an earlier one brings late is not shown. */
export function usePages<Row, Next>(first: PageSource<Row, Next>) {
  const source = useRef(first);
  const running = useRef<{ atEnd: boolean }>(undefined);
  const asked = useRef<Next>(undefined);
  // A list may reach its end again before it is drawn with its new rows.
  const next = useRef<Next>(undefined);
  const length = useRef(0);
  const [{ rows, state, isWhole }, setShown] = useState<Shown<Row>>({ rows: [], state: 'loading' });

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
    const grows = from !== undefined;
    const request = { atEnd: length.current > 0 && running.current?.atEnd === true };
    running.current = request;
    asked.current = from;
    const state = grows ? 'growing' : 'loading';
    setShown((shown) => (shown.state === state ? shown : { ...shown, state }));
    const isWanted = () => running.current === request;
    // Who comes back to the middle of a long list finds it as long as it was.
    const page = await ask(from, grows ? 0 : length.current, isWanted).catch(() => undefined);
    if (!isWanted()) return;
    running.current = undefined;
    if (page) length.current = page.rows.length + (grows ? length.current : 0);
    next.current = page?.next;
    setShown((shown) => {
      if (!page) return { ...shown, state: 'failed' };
      return {
        rows: grows ? [...shown.rows, ...page.rows] : page.rows,
        state: 'loaded',
        isWhole: page.next === undefined,
      };
    });
    if (!grows && request.atEnd) more();
  }

  /** A list says only once that its end is reached. While it is read again, that is remembered. */
  function more() {
    if (running.current) running.current.atEnd = length.current > 0;
    else if (next.current !== undefined) load(next.current);
  }

  return {
    rows,
    state,
    isWhole,
    /** From the first page on; what is shown stays until that is there. */
    reload: () => load(),
    /** For the end of the list. What failed waits for `retry`: a list may reach its end again and again by itself. */
    more,
    /** Asks again for the page that did not come. */
    retry: () => load(asked.current),
    /** Shows another list in place of this one. */
    turnTo(other: PageSource<Row, Next>) {
      source.current = other;
      length.current = 0;
      setShown({ rows: [], state: 'loading' });
      load();
    },
  };
}
