import { type PlainKey, textsOf } from '../core/language/texts';
import type { en } from '../texts/service/en';

/** A text that is whole without any values. */
export type PlainText = PlainKey<typeof en>;

export const { t, useTexts } = textsOf<typeof en>();
