import { createContext, useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';

/** What scrolls a page, for those who take it along. */
export interface Scroller {
  /** Scrolls as far as the content goes, and tells how far that was. */
  scrollBy: (distance: number) => number;
  /** While it is held, only `scrollBy` moves it. */
  hold: (held: boolean) => void;
}

export const ScrollerContext = createContext<Scroller | undefined>(undefined);

/** Follows a scrolling view, whose `scrollTo` is given, by the props that it gets back. */
export function useScroller(scrollTo: (offset: number) => void) {
  const [held, setHeld] = useState(false);
  const latest = useRef(scrollTo);
  latest.current = scrollTo;

  const [{ scroller, seen, reveal }] = useState(() => {
    const at = { offset: 0, room: 0, length: 0, held: false };
    const scroller: Scroller = {
      hold(held) {
        at.held = held;
        setHeld(held);
      },
      scrollBy(distance) {
        const next = Math.max(0, Math.min(at.offset + distance, at.length - at.room));
        const done = next - at.offset;
        at.offset = next;
        if (done) latest.current(next);
        return done;
      },
    };
    const seen: Required<Pick<ScrollViewProps, 'onScroll' | 'onLayout' | 'onContentSizeChange'>> = {
      onScroll({ nativeEvent }) {
        // The view tells late where it is; who holds it knows better.
        if (!at.held) at.offset = nativeEvent.contentOffset.y;
      },
      onLayout({ nativeEvent }) {
        at.room = nativeEvent.layout.height;
      },
      onContentSizeChange(_, length) {
        at.length = length;
      },
    };
    /** Scrolls until this part of the window can be seen, which is so far below the view's top. */
    const reveal = (top: number, height: number) => {
      const hidden = Math.min(top, 0) || Math.max(top + height - at.room, 0);
      if (hidden) scroller.scrollBy(hidden);
    };
    return { scroller, seen, reveal };
  });

  return { scroller, seen, reveal, scrollEnabled: !held };
}
