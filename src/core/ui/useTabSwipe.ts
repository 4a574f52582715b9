import { useRef, useState } from 'react';
import { PanResponder } from 'react-native';
import { isRightToLeft } from '../language/texts';

/** Leads to the next tab or the one before by a swipe across the page. */
export function useTabSwipe<Tab>(tabs: readonly Tab[], tab: Tab, onChoose: (tab: Tab) => void) {
  const latest = useRef({ tabs, tab, onChoose });
  latest.current = { tabs, tab, onChoose };

  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 30 && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderRelease: (_, { dx }) => {
        const { tabs, tab, onChoose } = latest.current;
        const forward = dx < 0 !== isRightToLeft();
        const next = tabs[tabs.indexOf(tab) + (forward ? 1 : -1)];
        if (next !== undefined) onChoose(next);
      },
    }),
  );
  return responder.panHandlers;
}
