/** What a browser's keyboard needs to be told; a phone knows it. */
export const spacePresses: object = {};

export function useFocusReturn() {}
export const enterPresses: object = {};
