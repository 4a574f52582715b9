import { textsOf } from '../core/shell/texts';
import type { en } from '../texts/service/en';

type Texts = typeof en;

/** A text that is whole without any values. */
export type PlainText = {
  [Key in keyof Texts]: Texts[Key] extends `${string}{{${string}` ? never : Key;
}[keyof Texts];

export const { t, useTexts } = textsOf<Texts>();
