/**
 * For a list that is read to be written back, where there was something a moment ago: an empty one has more likely not
 * arrived.
 */
export function notEmpty<Item>(items: Item[]) {
  if (items.length === 0) throw new Error('The cloud sent an empty list');
  return items;
}

/**
 * A record without the field that makes it one has not arrived, whatever code came with it: who asked hears of a
 * failure, and can ask again.
 */
export function requireField<Data extends object, Field extends keyof Data>(
  data: Data | null | undefined,
  field: Field,
): Data & { [Needed in Field]-?: NonNullable<Data[Needed]> } {
  const value = (data as Data | undefined)?.[field];
  if (value === undefined || value === null) throw new Error(`The cloud sent no ${String(field)}`);
  return data as never;
}
