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
      numberOfLines={lines}
      adjustsFontSizeToFit
      minimumFontScale={smallest / size}
    />
  );
}
