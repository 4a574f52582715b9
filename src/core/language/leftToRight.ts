import { isWrittenRightToLeft } from './texts';

/** Keeps numbers and signs in their order also among words that are read from the right: +84 912 never becomes 912 84+. */
export const leftToRight = (text: string) => (isWrittenRightToLeft() ? `\u2066${text}\u2069` : text);
