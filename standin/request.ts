export type Query = Record<string, string>;

/** Takes a link of the host apart: the address, and the fields of its query. */
export function parseRequest(request: string): { link: string; query: Query } {
  const [link, text = ''] = request.split(/\?(.*)/s);
  const pairs = text.split('&').filter(Boolean);
  return { link, query: Object.fromEntries(pairs.map(parsePair)) };
}

function parsePair(pair: string): [string, string] {
  const [name, value = ''] = pair.split(/=(.*)/s);
  return [name, decoded(value)];
}

function decoded(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
