/** What a browser's keyboard needs to be told; a phone knows it. */
export const spacePresses: object = {};
export const enterPresses: object = {};
export const arrowsTurn = (_turn: (by: number) => void): object => ({});
export const arrowsSlide = arrowsTurn;

/** What lies behind a row. On a phone, screen readers and switches offer it as an action of the row itself. */
export const reachedByKeyboard = false;
export const isKeyboardFocus = (_event: { target: unknown }) => false;
