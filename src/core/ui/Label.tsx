import type { ReactNode } from 'react';
import { Text, type TextProps } from './Text';

/** Draws words as a text, and anything else as it is. */
export function Label({ children, ...text }: Omit<TextProps, 'children'> & { children?: ReactNode }) {
  if (typeof children !== 'string' && typeof children !== 'number') return children;
  return children === '' ? null : <Text {...text}>{children}</Text>;
}
