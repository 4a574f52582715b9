/*
 * Turns what the host remembers of homes, names and saved orders into one foldable block per home,
 * with a line for all devices and one per room. The same helper writes both kinds of line, under
 * the key '-1' for the whole home.
 */
import type { HostMemory } from '../host/memory';
import { element } from './deskElement';

const mostNames = 3;

/** The homes of the account, as far as the host app was told. */
export function drawHomes({ homes, names, order }: HostMemory) {
  return homes.map(({ familyId, name, role, place, rooms, devices }) => {
    // A saved order is narrowed to the ids given, so devices it lists from elsewhere drop out.
    // Five ids give three names and "2 more"; an id without a name stands for itself.
    const told = (label: string, ids: string[], sorted = order[`${familyId} ${label}`]) => {
      const inOrder = sorted ? sorted.map(({ did }) => did).filter((id) => ids.includes(id)) : ids;
      const shown = inOrder.slice(0, mostNames).map((id) => names[id] ?? id);
      const more = inOrder.length - shown.length;
      return [...shown, ...(more > 0 ? [`${more} more`] : [])].join(', ') || 'no devices';
    };
    // A part such as 'a/2' belongs to device 'a', so 'a/1' and 'a/2' must count once.
    const lines = rooms.flatMap(({ roomId, name: room, parts }) => [
      element('dt', {}, room),
      element('dd', {}, told(roomId, [...new Set(parts.map((part) => part.split('/')[0]))])),
    ]);
    return element(
      'details',
      {},
      element(
        'summary',
        {},
        element('span', {}, name),
        element('small', {}, role === 'member' ? 'as a member' : ''),
        element('small', {}, place ?? 'no place, no weather'),
      ),
      element('dl', {}, element('dt', {}, 'All'), element('dd', {}, told('-1', devices)), ...lines),
    );
  });
}
