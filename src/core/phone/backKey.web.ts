/**
 * Tells the latest listener when Escape is pressed, through one window listener that exists only
 * while somebody listens.
 */
const listeners: (() => void)[] = [];

/** On a keyboard, Escape is the back key. */
function hear(event: KeyboardEvent) {
  if (event.key !== 'Escape') return;
  event.stopImmediatePropagation();
  listeners.at(-1)?.();
}

export function hearBackKey(onBack: () => void) {
  // Capturing lets it hear the key before the page's elements do.
  if (listeners.push(onBack) === 1) window.addEventListener('keydown', hear, true);
  return () => {
    listeners.splice(listeners.indexOf(onBack), 1);
    if (listeners.length === 0) window.removeEventListener('keydown', hear, true);
  };
}
