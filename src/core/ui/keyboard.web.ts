import { isRightToLeft } from '../language/texts';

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
export const arrowsTurn = (turn: (by: number) => void, by = steps): object => ({
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent) {
    const count = by[event.key];
    if (!count) return;
    event.preventDefault();
    turn(count);
  },
});

/** The same for one that lies along the reading direction, and holds more the further it is turned. */
export function arrowsSlide(turn: (by: number) => void) {
  const onwards = isRightToLeft() ? -1 : 1;
  const sideways = { ArrowRight: onwards, ArrowLeft: -onwards };
  return arrowsTurn(turn, { ...sideways, ArrowUp: 1, ArrowDown: -1, PageUp: 10, PageDown: -10 });
}

export const reachedByKeyboard = true;

/** Not what a mouse has pressed, or what got the focus back after that. */
export const isKeyboardFocus = ({ target }: { target: unknown }) =>
  (target as HTMLElement).matches(':focus-visible');
