import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

export const headerHeight = 44;

/** How far everything on a page keeps from its sides: titles, cards and buttons. */
export const pageMargin = 16;

/** The module's room on the phone at this moment, and what of it the phone's own bars and corners take. */
export function useWindow() {
  const { width, height } = useSafeAreaFrame();
  const { top, bottom } = useSafeAreaInsets();
  return { width, height, top, bottom };
}
