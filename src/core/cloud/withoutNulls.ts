/** Some servers, hosts and devices write null where others leave a field out. For the app it isn't there. */
export function withoutNulls<Data>(data: Data): Data {
  if (Array.isArray(data)) return data.filter((item) => item !== null).map(withoutNulls) as Data;
  if (typeof data !== 'object') return data;
  const fields = data as Record<string, unknown>;
  for (const name in fields) {
    if (fields[name] === null) delete fields[name];
    else fields[name] = withoutNulls(fields[name]);
  }
  return data;
}
