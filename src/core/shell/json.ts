import { withoutNulls } from '../cloud/withoutNulls';

/** The record or list that a text holds as JSON; none where it holds anything else. */
export function jsonIn(text = ''): object | undefined {
  try {
    const value = JSON.parse(text);
    return typeof value === 'object' ? (value ?? undefined) : undefined;
  } catch {
    return undefined;
  }
}

/** The same, where a list is no answer, and null stands for nothing. */
export function recordIn(text?: string): object | undefined {
  const value = jsonIn(text);
  return Array.isArray(value) ? undefined : withoutNulls(value);
}
