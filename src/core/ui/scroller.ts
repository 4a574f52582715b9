import { createContext, useContext, useEffect, useRef, useState } from 'react';
import type { Animated, ScrollViewProps, View } from 'react-native';

/** What scrolls a page, for those who take it along. */
export interface Scroller {
  /** Scrolls as far as the content goes, and tells how far that was. */
  scrollBy: (distance: number) => number;
  /** Scrolls no further than it takes to see all of a part, where a `ScrollArea` scrolls. */
  show: (part: Pick<View, 'measureInWindow'>) => void;
  /** While it is held, only `scrollBy` moves it. */
  hold: (held: boolean) => void;
}

export const ScrollerContext = createContext<Scroller | undefined>(undefined);

/** How far a page's content is scrolled, whatever scrolls there. */
export const Scrolled = createContext<Animated.Value | undefined>(undefined);

/** Follows a scrolling view, whose `scrollTo` is given, by the `props` that it gets back. */
export function useScroller(scrollTo: (offset: number) => void, onScroll: ScrollViewProps['onScroll']) {
  const scrolled = useContext(Scrolled);
  const [held, hold] = useState(false);
  const latest = useRef(scrollTo);
  latest.current = scrollTo;
  const { current: at } = useRef({ offset: 0, room: 0, length: 0 });
  const area = useRef<View>(null);
  const [scroller] = useState<Scroller>(() => ({ hold, scrollBy, show }));

  // It begins at its top, whatever has scrolled there before.
  useEffect(() => scrolled?.setValue(0), [scrolled]);

  function scrollBy(distance: number) {
    const next = Math.max(0, Math.min(at.offset + distance, at.length - at.room));
    const done = next - at.offset;
    at.offset = next;
    if (done) latest.current(next);
    return done;
  }

  function show(part: Pick<View, 'measureInWindow'>) {
    area.current?.measureInWindow((_x, start) =>
      part.measureInWindow((_x, y, _width, height) => {
        const top = y - start;
        scrollBy(Math.min(top, 0) || Math.max(top + height - at.room, 0));
      }),
    );
  }

  const props: ScrollViewProps = {
    scrollEnabled: !held,
    scrollEventThrottle: 16,
    showsVerticalScrollIndicator: false,
    onScroll(event) {
      const { y } = event.nativeEvent.contentOffset;
      // The view tells late where it is; who holds it knows better.
      if (!held) at.offset = y;
      scrolled?.setValue(y);
      onScroll?.(event);
    },
    onLayout({ nativeEvent }) {
      at.room = nativeEvent.layout.height;
    },
    onContentSizeChange(_, length) {
      at.length = length;
    },
  };
  return { scroller, props, area };
}
