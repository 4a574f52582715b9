import { withoutNulls } from '../cloud/withoutNulls';
import { recordIn } from './json';
import type { LaunchParams } from './start';

/**
 * What the host opened the module for, as the code expects it: hosts and payers' pages also write flags, records and
 * lists as texts, and "" for what they don't know. A text that is no JSON record tells nothing. Some iPhone hosts encode
 * the whole text, or each of its values.
 */
export function launchIn({ extendParam, ext }: LaunchParams, { encoded = false } = {}) {
  const text = extendParam || ext || '';
  const whole = encoded ? recordIn(decoded(text)) : undefined;
  const values = Object.entries(whole ?? recordIn(text) ?? {}).map(([name, value]) => [
    name,
    // People may call a room "true".
    typeof value === 'string' && !name.endsWith('Name') ? valueIn(value, encoded && !whole) : value,
  ]);
  return withoutNulls(Object.fromEntries(values)) as Record<string, unknown>;
}

const unsaid = ['', 'null', 'undefined'];

/** Numbers stay texts, since most are ids. */
function valueIn(text: string, encoded: boolean) {
  if (unsaid.includes(text)) return null;
  try {
    const value = JSON.parse((encoded && decoded(text)) || text);
    return ['object', 'boolean'].includes(typeof value) ? value : text;
  } catch {
    return text;
  }
}

function decoded(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
}
