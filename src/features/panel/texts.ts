import { cloudText, textsOf } from '../../core/language/texts';
import type { en as kitEn } from '../../texts/kit/en';
import type { en } from '../../texts/panel/en';

/** What the panel says in its own words. */
export const { t, useTexts } = textsOf<typeof en & typeof kitEn>();

/** What a product says on a widget or cell, or for a value: the cloud keeps it under the key and whose it is. */
export const textOf = (key: string | undefined, owner: unknown, otherwise?: string) =>
  key === undefined ? '' : cloudText(`${key}_${owner}`, otherwise);
