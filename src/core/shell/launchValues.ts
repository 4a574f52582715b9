import { withoutNulls } from '../cloud/withoutNulls';
import { jsonIn, recordIn } from './json';
import type { LaunchParams } from './start';

/**
 * What the host opened the module for, as the code expects it: hosts and payers' pages also write flags, records and
 * lists as texts, and "" for what they don't know. A text that is no JSON record tells nothing. Some iPhone hosts encode
 * the whole text, once or twice, or each of its values.
 */
export function launchIn({ extendParam, ext }: LaunchParams, { encoded = false } = {}) {
  const text = extendParam || ext || '';
  const once = encoded ? decoded(text) : undefined;
  const told = recordIn(once) ?? recordIn(decoded(once)) ?? recordIn(text) ?? {};
  const values = Object.entries(told).map(([name, value]) => [
    name,
    // People may call a room "true".
    typeof value === 'string' && !name.endsWith('Name') ? valueIn(value, encoded) : value,
  ]);
  return withoutNulls(Object.fromEntries(values)) as Record<string, unknown>;
}

const unsaid = ['', 'null', 'undefined'];

/** Numbers stay texts, since most are ids. */
function valueIn(text: string, encoded: boolean) {
  if (unsaid.includes(text)) return null;
  if (text === 'true' || text === 'false') return text === 'true';
  return jsonIn(text) ?? (encoded ? jsonIn(decoded(text)) : undefined) ?? text;
}

function decoded(text = '') {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
}
