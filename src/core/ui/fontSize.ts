import type { StyleProp, TextStyle } from 'react-native';

/** The phone itself scales texts that may follow its font size. */
export function scaled(style: StyleProp<TextStyle>, _follows: boolean) {
  return style;
}
