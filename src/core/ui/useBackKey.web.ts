import { useEffect, useRef } from 'react';

const listeners: (() => void)[] = [];

/** On a keyboard, Escape is the back key. */
function hear(event: KeyboardEvent) {
  if (event.key !== 'Escape') return;
  event.stopImmediatePropagation();
  listeners.at(-1)?.();
}

export function useBackKey(active: boolean, onBack: () => void) {
  const latest = useRef(onBack);
  latest.current = onBack;
  useEffect(() => {
    if (!active) return;
    const listener = () => latest.current();
    if (listeners.push(listener) === 1) window.addEventListener('keydown', hear, true);
    return () => {
      listeners.splice(listeners.indexOf(listener), 1);
      if (listeners.length === 0) window.removeEventListener('keydown', hear, true);
    };
  }, [active]);
}
