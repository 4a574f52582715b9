import { listText } from '../../../core/language/commonTexts';
import { thingModel } from '../panel';
import type { Ability } from '../template';
import { meaningOf } from '../template';
import { textOf } from '../texts';
import { choicesOf, entryOf } from '../thingModel';

/** A value as its product calls it, otherwise as the thing model does, or as it is. */
export function valueInWords({ type, value: name }: Ability = {}, value: unknown): string {
  const told = asText(value);
  if (type === 'services') return told;
  const meaning = meaningOf(value);
  const choices = choicesOf(entryOf(thingModel().properties, name));
  const otherwise = choices.find((choice) => meaningOf(choice.value) === meaning)?.desc || told;
  // Some devices tell as a boolean what their product names by number.
  return textOf(name, told, textOf(name, meaning, otherwise));
}

/** A list or structure is told by what it holds. */
export const asText = (value: unknown): string =>
  Object(value) === value ? listText(Object.values(value as object).map(asText)) : String(value ?? '');
