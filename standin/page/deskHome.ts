import { lightOf } from '../cloud/groups';
import { hostModules } from '../entries';
import type { ListedDevice } from '../host/memory';
import type { World } from '../world';
import { element } from './deskElement';
import { createEntry } from './deskEntry';
import { drawHomes } from './deskHomes';

/** The phone's home screen: the devices that the host app lists, and every entry that it can start. */
export function createHome(world: World) {
  const devices = element('fieldset', { className: 'devices' });
  const homes = element('section', { className: 'homes' });
  const search = element('input', {
    type: 'search',
    placeholder: 'Find a page: press /',
    ariaLabel: 'Find a page',
  });
  const nothing = element('p', { className: 'nothing', hidden: true }, 'No page has that name.');
  const modules = Object.values(hostModules).map(({ title, entries }) => {
    const rows = Object.entries(entries).map(([name, entry]) => createEntry(world, name, entry));
    const section = element('section', {}, element('h2', {}, title), ...rows.map(({ row }) => row));
    return { title, rows, section };
  });
  const sections = modules.map(({ section }) => section);
  const home = element('div', { className: 'home' }, devices, homes, search, nothing, ...sections);

  search.addEventListener('input', () => {
    const sought = search.value.trim().toLowerCase();
    for (const { title, rows, section } of modules) {
      for (const { row, text } of rows) row.hidden = !`${title} ${text}`.toLowerCase().includes(sought);
      section.hidden = rows.every(({ row }) => row.hidden);
    }
    nothing.hidden = modules.some(({ section }) => !section.hidden);
  });
  home.addEventListener('keydown', moveByArrow);
  devices.addEventListener('change', offer);

  let last: HTMLElement | undefined;
  home.addEventListener('focusin', ({ target }) => {
    last = target as HTMLElement;
  });

  function offer() {
    const id = devices.querySelector<HTMLInputElement>(':checked')?.value;
    const device = world.host.memory.devices.find(({ deviceId }) => deviceId === id);
    for (const { rows } of modules) for (const row of rows) row.offer(device);
  }

  return {
    element: home,
    search,
    lastUsed: () => last,
    /** Shows what the host knows by now. */
    refresh() {
      const chosen = devices.querySelector<HTMLInputElement>(':checked')?.value ?? '';
      devices.replaceChildren(
        element('legend', {}, 'Open pages for'),
        deviceChoice('', 'Any device', 'as each page likes', chosen),
        ...world.host.memory.devices.map((device) =>
          deviceChoice(
            device.deviceId,
            device.name,
            lightOf(world.devices.find(device.deviceId)) ?? newsOf(device),
            chosen,
          ),
        ),
      );
      const open = [...homes.querySelectorAll('details')].map((home) => home.open);
      const drawn = drawHomes(world.host.memory);
      for (const [index, home] of drawn.entries()) home.open = open[index] ?? false;
      homes.replaceChildren(element('h2', {}, 'Homes'), ...drawn);
      offer();
    },
  };
}

function deviceChoice(value: string, name: string, note: string, chosen: string) {
  const input = element('input', { type: 'radio', name: 'device', value, checked: value === chosen });
  return element('label', {}, input, element('span', {}, name), element('small', {}, note));
}

function newsOf({ borrowed, shares, protected: isProtected, keepsSnapshots }: ListedDevice) {
  if (borrowed) return 'shared with me';
  return [
    isProtected && 'protected',
    keepsSnapshots && 'keeps snapshots',
    shares > 0 && `shared with ${shares}`,
  ]
    .filter(Boolean)
    .join(', ');
}

/** The arrows lead from the search field through the pages that are left, and back. */
function moveByArrow(event: KeyboardEvent) {
  const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
  const home = event.currentTarget as HTMLElement;
  const stops = [...home.querySelectorAll<HTMLElement>('[type="search"], .entry:not([hidden]) > .open')];
  const next = stops[stops.indexOf(document.activeElement as HTMLElement) + (step ?? 0)];
  if (!step || !stops.includes(document.activeElement as HTMLElement) || !next) return;
  event.preventDefault();
  next.focus();
}
