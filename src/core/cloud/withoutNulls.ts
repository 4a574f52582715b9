/** For records with much in them that may be missing: some servers write null there, where ours count on nothing. */
export function withoutNulls<Data>(data: Data): Data {
  const entries = Object(data) as Record<string, unknown>;
  for (const name in entries) {
    const value = entries[name];
    if (value === null) delete entries[name];
    else if (typeof value === 'object') withoutNulls(value);
  }
  return data;
}
