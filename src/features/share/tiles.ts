/*
 * Turns the comma-separated ids of a share into tiles, each id once and in the share's order.
 * `tilesOfProduct` takes titles and pictures from the product's catalogue and drops ids not found
 * there.
 */
import type { Picture } from '../../device/shares/share';
import type { ProductRights } from './records';
import { inShort, listOf, type RightGroup, rightsOfProduct, seniorConfigure } from './rights';

export interface Tile {
  id: string;
  title: string;
  picture: Picture;
}

/** What somebody was given, in the order of the share. With `admitted` only what such a device can do. */
export function tilesOf(functions = '', admitted?: RightGroup[]): Tile[] {
  const granted = functions.split(',').map((id) => (id === seniorConfigure ? 'configure' : id));
  const possible = admitted && listOf(admitted).map(({ id }) => id);
  // Without `admitted` each id passes, through `?? true`; an empty `admitted` lets none pass.
  return [...new Set(granted)]
    .filter((id) => possible?.includes(id) ?? true)
    .flatMap((id) => inShort(id) ?? []);
}

export function tilesOfProduct(functions = '', levels: ProductRights[] = []): Tile[] {
  const offered = listOf(rightsOfProduct(levels));
  return [...new Set(functions.split(','))]
    .flatMap((id) => offered.find((right) => right.id === id) ?? [])
    .map(({ id, name: title, picture }) => ({ id, title, picture }));
}
