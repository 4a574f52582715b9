import { escapeSeparators } from '../core/bridge/postNative';

/** The cloud's pages take their query as it stands, so that only what would tear a value apart is escaped. */
export const pageQuery = (values: object, change = (text: string) => text) =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${escapeSeparators(change(textOf(value)))}&`)
    .join('');

function textOf(value: unknown) {
  if (value === undefined || value === null) return '';
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}
