import type { TextStyle } from 'react-native';

/** The phone itself scales texts that may follow its font size. */
export function scaled(style: TextStyle, _follows: boolean): TextStyle {
  return style;
}
