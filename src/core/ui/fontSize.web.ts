import { NativeModules, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

export const fontScale = (): number => NativeModules.PlatformConstants?.fontScale ?? 1;

/** A browser plays the font size setting of the phone that its host names. */
export function scaled(style: StyleProp<TextStyle>, follows: boolean): StyleProp<TextStyle> {
  const scale = fontScale();
  if (!follows || scale === 1) return style;
  const { fontSize = 14, lineHeight, ...rest } = StyleSheet.flatten(style);
  return { ...rest, fontSize: fontSize * scale, lineHeight: lineHeight && lineHeight * scale };
}
