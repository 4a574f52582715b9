import { PixelRatio, type StyleProp, type TextStyle } from 'react-native';

/** The phone itself scales texts that may follow its font size. */
export function scaled(style: StyleProp<TextStyle>, _follows: boolean) {
  return style;
}

/** How much larger than usual the phone's user wants texts. */
export const fontScale = () => PixelRatio.getFontScale();
