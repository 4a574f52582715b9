import type { ViewStyle } from 'react-native';
import { isRightToLeft, isWrittenRightToLeft, spokenLanguage } from '../language/texts';

/**
 * Browsers draw Chinese signs as the language writes them, and break its lines by its rules. Of Arabic they would also
 * take the direction, where the module is read from left to right.
 */
export function reading(style: ViewStyle): object {
  const turns = isWrittenRightToLeft() && !isRightToLeft();
  return {
    dir: isRightToLeft() ? 'rtl' : 'ltr',
    lang: turns ? undefined : spokenLanguage().replace('_', '-'),
    style,
  };
}

export const readingLeftToRight: object = { dir: 'ltr' };

/** A browser takes "start" of a text from its letters; a list of names in two scripts would be ragged. */
export const alignment = {
  get start() {
    return isRightToLeft() ? ('right' as const) : ('left' as const);
  },
  center: 'center' as const,
  get end() {
    return isRightToLeft() ? ('left' as const) : ('right' as const);
  },
};
