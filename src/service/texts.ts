import { type PlainKey, textsOf } from '../core/shell/texts';
import type { en } from '../texts/service/en';

/** A text that is whole without any values. */
export type PlainText = PlainKey<typeof en>;

export const { t, useTexts } = textsOf<typeof en>();
