import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export const headerHeight = 44;

/** The module's room on the phone at this moment, and what of it the phone's own bars and corners take. */
export function useWindow() {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  return { width, height, top, bottom };
}
