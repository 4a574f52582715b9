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

const steps: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 };

/** Makes a control of several choices one stop, in which the arrows lead on. */
export const arrowsTurn = (turn: (by: number) => void): object => ({
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent) {
    const by = steps[event.key];
    if (!by) return;
    event.preventDefault();
    turn(by);
  },
});

export const reachedByKeyboard = true;

/** Not what a mouse has pressed, or what got the focus back after that. */
export const isKeyboardFocus = ({ target }: { target: unknown }) =>
  (target as HTMLElement).matches(':focus-visible');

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
