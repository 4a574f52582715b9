import type { ReactNode } from 'react';
import { Text, type TextProps } from './Text';

export interface FitTextProps extends Omit<TextProps, 'numberOfLines' | 'onPress'> {
  lines?: number;
  /** What still does not fit at this size is cut. */
  smallest?: number;
}

/** Shrinks until it fits its lines. */
export function FitText({ lines = 1, size = 18, smallest = Math.min(size, 11), ...rest }: FitTextProps) {
  return (
    <Text
      {...rest}
      size={size}
      numberOfLines={isOneWord(rest.children) ? 1 : lines}
      adjustsFontSizeToFit
      minimumFontScale={smallest / size}
      // Any other lets Android fill a line with half a word, which then seems to fit.
      textBreakStrategy="simple"
    />
  );
}

/** On more than one line a phone breaks such a word before it shrinks it. Scripts without blanks may break anywhere. */
const isOneWord = (children: ReactNode) =>
  typeof children === 'string' && /^[^\s\-\u0e00-\uffff]+$/.test(children);
