import { parseRequest } from './request';

const address = 'quvolife://tq/vas/jump';

/** The entry that a payer's way back names, and its launch values. Android and iOS write them differently. */
export function parseReturnLink(url: string) {
  const { link, query } = parseRequest(url);
  if (link !== address) return undefined;
  const { mk, moduleKey, mn, moduleName = mn, extendParam = '{}', ...added } = query;
  return { entry: moduleName, launch: { ...JSON.parse(extendParam), ...added } };
}
