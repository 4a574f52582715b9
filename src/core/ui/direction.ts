import type { ViewStyle } from 'react-native';
import { isRightToLeft } from '../language/texts';

/**
 * Lays out a view and all in it in the reading direction of the module's language. Everything below is written with
 * start and end and thinks no more about it.
 */
export function reading(style: ViewStyle): object {
  return { style: [style, { direction: isRightToLeft() ? 'rtl' : 'ltr' }] };
}

/** For what is read from left to right in every language. */
export const readingLeftToRight: object = { style: { direction: 'ltr' } };

/** Phones turn "left" and "right" of a text with the reading direction. */
export const alignment = { start: 'left', center: 'center', end: 'right' } as const;
