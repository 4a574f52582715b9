import { useEffect, useState } from 'react';

/** The space bar presses buttons by itself, but not switches, boxes and tabs. */
export const spacePresses: object = {
  onKeyDown(event: KeyboardEvent) {
    const pressed = event.currentTarget as HTMLElement;
    if (event.key !== ' ' || event.target !== pressed || pressed.tagName === 'BUTTON') return;
    event.preventDefault();
    pressed.click();
  },
};

/** A link that is part of a text knows no keys at all. */
export const enterPresses: object = {
  onKeyDown(event: KeyboardEvent) {
    if (event.key === 'Enter') (event.currentTarget as HTMLElement).click();
  },
};

/** What opened a modal loses the focus to it, and gets it back when the modal has gone. */
export function useFocusReturn() {
  const [opener] = useState(() => document.activeElement as HTMLElement | null);
  useEffect(
    () => () => {
      if (document.activeElement === document.body) opener?.focus();
    },
    [opener],
  );
}
