import { defs, down, svg } from './paint';

/** The colours in which a camera sees the garden. */
interface Light {
  sky: string;
  horizon: string;
  hill: string;
  lawn: string;
  path: string;
  wall: string;
  roof: string;
  door: string;
  window: string;
  tree: string;
}

const day: Light = {
  sky: '#8fc3ee',
  horizon: '#e8f4fb',
  hill: '#a9cfb9',
  lawn: '#86c2ab',
  path: '#ece3d3',
  wall: '#f6f3ee',
  roof: '#c9795a',
  door: '#f18d00',
  window: '#9cc3dd',
  tree: '#5fa48d',
};
const night: Light = {
  sky: '#141d33',
  horizon: '#3a4a6b',
  hill: '#27364a',
  lawn: '#2c4347',
  path: '#5b5a5e',
  wall: '#6a7183',
  roof: '#463d4b',
  door: '#b06a12',
  window: '#ffd27f',
  tree: '#1f3a39',
};
const grey: Light = {
  sky: '#b5b5b5',
  horizon: '#ededed',
  hill: '#bdbdbd',
  lawn: '#a5a5a5',
  path: '#dddddd',
  wall: '#f2f2f2',
  roof: '#8b8b8b',
  door: '#9a9a9a',
  window: '#b7b7b7',
  tree: '#7f7f7f',
};
const offColor: Light = {
  ...day,
  sky: '#d59be0',
  horizon: '#f8dff2',
  hill: '#b9a7dc',
  lawn: '#8fb4d8',
  wall: '#ffe3f4',
  roof: '#8757b8',
  door: '#2fa98f',
  tree: '#5f74c4',
};

const scene = (l: Light) => `<path d="M0 0h160v90H0z" fill="url(#y)"/>
  <path d="M0 52c30-14 55-12 84-4 26 7 50 3 76-8v50H0z" fill="${l.hill}"/><path d="M0 66c40-8 110-8 160 0v24H0z" fill="${l.lawn}"/>
  <path d="M88 67h14c2 9 10 17 24 23H68c14-6 20-14 20-23z" fill="${l.path}"/>
  <path d="M66 37h58v31a2 2 0 0 1-2 2H68a2 2 0 0 1-2-2z" fill="${l.wall}"/><path d="M93.5 17a2.5 2.5 0 0 1 3 0l32 19c2 1.3 1.3 3.5-1 3.5h-65c-2.3 0-3-2.2-1-3.5z" fill="${l.roof}"/>
  <rect x="88" y="50" width="14" height="20" rx="2" fill="${l.door}"/><rect x="72" y="47" width="10" height="10" rx="2" fill="${l.window}"/><rect x="108" y="47" width="10" height="10" rx="2" fill="${l.window}"/>
  <path d="M32 60h5v14h-5z" fill="${l.roof}"/><circle cx="34.5" cy="46" r="15" fill="${l.tree}"/><circle cx="25" cy="54" r="9" fill="${l.tree}"/><circle cx="44" cy="54" r="9" fill="${l.tree}"/>`;

const sky = (l: Light) => down('y', [0, l.sky], [0.7, l.horizon]);

const view = (l: Light, over = '') => svg(160, 90, `${defs(sky(l))}${scene(l)}${over}`);

/** What the camera at the front door sees. */
export const dayView = () => view(day);
export const nightView = () => view(night, '<circle cx="140" cy="16" r="6" fill="#f4f0dc"/>');

/** The same garden, and what can go wrong with a picture. */
export const tooBright = () => view(day, '<path d="M0 0h160v90H0z" fill="#fff" opacity=".78"/>');
export const tooDark = () => view(night, '<path d="M0 0h160v90H0z" opacity=".5"/>');
export const blackAndWhite = () => view(grey);
export const wrongColors = () => view(offColor);

export const stripes = () =>
  view(
    day,
    `<g fill="#fff" opacity=".55">${[6, 19, 33, 45, 60, 74].map((y, row) => `<path d="M0 ${y}h160v${row % 2 ? 3 : 6}H0z"/>`).join('')}</g>`,
  );

/** The same scattering each time, so that a drawing never changes by itself. */
const scattered = (count: number, draw: (x: number, y: number, index: number) => string) =>
  Array.from({ length: count }, (_, index) =>
    draw((index * 61 + 7) % 160, (index * 37 + 11) % 90, index),
  ).join('');

export const flicker = () =>
  view(
    day,
    `<path d="M0 0h160v90H0z" fill="#3b4356" opacity=".35"/><path d="${scattered(90, (x, y) => `M${x} ${y}v.1`)}" stroke="#fff" stroke-width="3" stroke-linecap="round"/>`,
  );

export const noise = () =>
  view(
    day,
    ['#1c2536', '#ff4f4f', '#fff']
      .map(
        (color, turn) =>
          `<path d="${scattered(50, (x, y) => `M${(x + turn * 13) % 160} ${(y + turn * 7) % 90}h1.5`)}" stroke="${color}" stroke-width="1.5" opacity=".75"/>`,
      )
      .join(''),
  );

/** Several pictures of the garden over each other, each a little off. */
const doubled = (...offsets: [number, number][]) =>
  svg(
    160,
    90,
    `${defs(`${sky(day)}<g id="v">${scene(day)}</g>`)}<use href="#v"/>${offsets.map(([x, y]) => `<use href="#v" opacity=".42" transform="translate(${x} ${y})"/>`).join('')}`,
  );

export const blurred = () => doubled([-5, 0], [5, 1], [0, 4], [-2, -4], [3, -2]);
export const shaken = () => doubled([11, 0], [-11, 0]);

export const noImage = () =>
  svg(
    160,
    90,
    `${defs(down('g', [0, '#3b4356'], [1, '#141821']))}<path d="M0 0h160v90H0z" fill="url(#g)"/>
  <path d="M62 33h26a5 5 0 0 1 5 5v14a5 5 0 0 1-5 5H62a5 5 0 0 1-5-5V38a5 5 0 0 1 5-5zM93 42l9-5v16l-9-5M54 27l50 37" fill="none" stroke="#aab2c1" stroke-width="3.6" stroke-linecap="round" stroke-linejoin="round"/>`,
  );
