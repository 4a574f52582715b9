/**
 * What the cloud and the host say, as those write it that fill in a form: null where there is nothing to say, and in a list
 * for all that its other records have.
 */
export function withNulls(data: unknown): unknown {
  if (Array.isArray(data)) {
    const nothing = Object.fromEntries(data.flatMap(fieldsOf).map((name) => [name, null]));
    return data.map((item) => (isRecord(item) ? filled({ ...nothing, ...item }) : withNulls(item)));
  }
  return isRecord(data) ? filled(data) : data;
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const fieldsOf = (item: unknown) => (isRecord(item) ? Object.keys(item) : []);

const filled = (record: object) =>
  Object.fromEntries(Object.entries(record).map(([name, value = null]) => [name, withNulls(value)]));
