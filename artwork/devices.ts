import { across, bodies, defs, down, type Paint, round, slope, square, standing, svg } from './paint';

const glass = (p: Paint) =>
  slope('g', [0, p.glass], [1, p.night]) +
  round('l', 'cx=".42" cy=".36"', [0, '#5f86c9'], [0.5, '#22345a'], [1, '#0b101c']);

/** The foot that table devices share, so that they look like one maker's. */
export const foot = (p: Paint) =>
  `${standing(p, 60, 104, 40)}<path d="M35 95v4.5c0 3.6 11.2 6.5 25 6.5s25-2.9 25-6.5V95z" fill="url(#s)"/>
  <ellipse cx="60" cy="95" rx="25" ry="6.5" fill="url(#b)"/>`;

const neck = '<path d="M53.5 74h13v19.5c0 1.4-2.9 2.5-6.5 2.5s-6.5-1.1-6.5-2.5z" fill="url(#s)"/>';

/** Tells that a device is on, behind glass and on white. */
const light = (p: Paint, x: number, y: number, r = 1.7) =>
  `<circle cx="${x}" cy="${y}" r="${r * 2.1}" fill="${p.accent}" opacity=".28"/><circle cx="${x}" cy="${y}" r="${r}" fill="${p.warm}"/>`;

const button = (p: Paint, x: number, y: number, r = 3) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${p.accent}"/>`;

const lens = (x: number, y: number, r: number) =>
  `<circle cx="${x}" cy="${y}" r="${r * 1.35}" fill="#0b0e15"/><circle cx="${x}" cy="${y}" r="${r}" fill="url(#l)"/>
  <circle cx="${x - r * 0.4}" cy="${y - r * 0.42}" r="${r * 0.26}" fill="#fff" opacity=".85"/><circle cx="${x + r * 0.45}" cy="${y + r * 0.4}" r="${r * 0.12}" fill="#fff" opacity=".5"/>`;

export const cameraDefinitions = (p: Paint) => bodies(p) + glass(p);

export const cameraParts = (p: Paint) => `${foot(p)}${neck}
  <rect x="27" y="17" width="66" height="66" rx="29" fill="url(#h)"/>
  <circle cx="60" cy="50" r="24.5" fill="url(#g)"/>
  <path d="M40.5 41.5a21.5 21.5 0 0 1 30-10.2c-12 .2-23 4.5-30 10.2z" fill="#fff" opacity=".14"/>
  ${lens(60, 50, 10)}${light(p, 60, 68.7)}`;

export const camera = (p: Paint) => square(`${defs(cameraDefinitions(p))}${cameraParts(p)}`);

export const twoLensCamera = (p: Paint) =>
  square(`${defs(cameraDefinitions(p))}
  ${foot(p)}${neck}
  <rect x="31" y="7" width="58" height="78" rx="28" fill="url(#h)"/>
  <rect x="39" y="15" width="42" height="62" rx="21" fill="url(#g)"/>
  <path d="M43.5 37c0-10.5 7-18 17-18 3 0 6 .7 8.5 2-11 1.5-20.5 7-25.5 16z" fill="#fff" opacity=".14"/>
  ${lens(60, 34, 8)}${lens(60, 58, 9.5)}${light(p, 60, 46, 1.5)}`);

export const recorder = (p: Paint) =>
  square(`${defs(cameraDefinitions(p))}
  ${standing(p, 60, 97, 56, 8)}
  <path d="M27 42h66c3 0 5.3 1.3 6.5 4L107 62H13l7.5-16c1.2-2.7 3.5-4 6.5-4z" fill="url(#b)"/>
  <rect x="12" y="57" width="96" height="38" rx="9" fill="url(#h)"/>
  <rect x="20" y="65" width="46" height="22" rx="6" fill="url(#g)"/>
  <path d="M23 76v-4c0-2.5 1.5-4 4-4h24z" fill="#fff" opacity=".12"/>
  ${light(p, 57, 76, 2.4)}<path d="M75 70h24M75 76h24M75 82h24" stroke="${p.deep}" stroke-width="2.4" stroke-linecap="round"/>`);

export const alarmHub = (p: Paint) =>
  square(`${defs(bodies(p) + round('a', '', [0, p.warm, 0.55], [1, p.warm, 0]) + across('o', [0, p.accent], [0.35, '#ffe3b3'], [1, p.accent]))}
  <ellipse cx="60" cy="38" rx="52" ry="34" fill="url(#a)"/>${foot(p)}
  <path d="M37 36v55c0 3.3 10.3 6 23 6s23-2.7 23-6V36z" fill="url(#s)"/>
  <path d="M37 37v8c0 3.3 10.3 6 23 6s23-2.7 23-6v-8z" fill="url(#o)"/>
  <path d="M37 36c0-12 10-20 23-20s23 8 23 20c0 3.3-10.3 6-23 6s-23-2.7-23-6z" fill="url(#h)"/>
  <path d="M43 32c1.5-6 6-10 12-11.5-4 3-6.5 7.5-7 12.5-2-.2-3.5-.5-5-1z" fill="#fff" opacity=".8"/>
  <g fill="${p.deep}">${[62, 69, 76].map((y, row) => [0, 1, 2, 3, 4].map((dot) => `<circle cx="${48 + dot * 6}" cy="${y + (2 - Math.abs(dot - 2)) * 0.8}" r="1.5" opacity="${1 - row * 0.25}"/>`).join('')).join('')}</g>`);

export const accessory = (p: Paint) =>
  square(`${defs(bodies(p))}
  ${standing(p, 60, 99, 48)}
  <rect x="25" y="20" width="48" height="79" rx="15" fill="url(#s)"/><rect x="22" y="19" width="46" height="79" rx="15" fill="url(#h)"/>
  <rect x="82" y="49" width="22" height="50" rx="9" fill="url(#s)"/><rect x="79" y="48" width="21" height="50" rx="9" fill="url(#h)"/>
  <path d="M28 44V35c0-6 3-9 9-9h7c-8 4-13 10-16 18z" fill="#fff"/>
  <path d="M38 81h14M86 86h7" stroke="${p.deep}" stroke-width="2.6" stroke-linecap="round"/>
  ${button(p, 45, 38, 4)}`);

export const chime = (p: Paint) =>
  square(`${defs(bodies(p) + slope('o', [0, p.warm], [0.6, p.accent]))}
  ${foot(p)}${neck}
  <rect x="24" y="14" width="72" height="70" rx="24" fill="url(#h)"/>
  <path d="M60 29c10.5 0 17 7 17 17v10l4 6.5c.8 1.4 0 2.5-1.5 2.5h-39c-1.5 0-2.3-1.1-1.5-2.5l4-6.5V46c0-10 6.5-17 17-17z" fill="url(#o)"/>
  <path d="M53.5 69h13c-.8 3.5-3.3 5.5-6.5 5.5s-5.7-2-6.5-5.5z" fill="${p.accent}"/><circle cx="60" cy="28" r="3.5" fill="${p.accent}"/>
  <path d="M48 52v-6c0-6 3-10 8-11.5-2.5 4-3.5 9.5-3.5 17.5z" fill="#fff" opacity=".5"/>`);

export const lock = (p: Paint) =>
  square(`${defs(cameraDefinitions(p) + down('t', [0, p.shine], [0.45, p.body], [1, p.deep]))}
  ${standing(p, 52, 105, 36, 6)}
  <rect x="27" y="11" width="47" height="94" rx="19" fill="url(#s)"/><rect x="24" y="10" width="46" height="94" rx="19" fill="url(#h)"/>
  <rect x="31.5" y="17.5" width="31" height="43" rx="12.5" fill="url(#g)"/>
  <path d="M35 36v-7c0-5 3.5-8.5 8.5-8.5h6c-7 3-12 8-14.5 15.5z" fill="#fff" opacity=".14"/>
  <g fill="#fff" opacity=".6">${[28, 36, 44].map((y) => [40, 47, 54].map((x) => `<circle cx="${x}" cy="${y}" r="1.6"/>`).join('')).join('')}</g>${light(p, 47, 53)}
  <path d="M47 84h22" stroke="${p.deep}" stroke-width="11" stroke-linecap="round" opacity=".35"/>
  <circle cx="47" cy="79" r="12" fill="url(#s)"/><rect x="40" y="73" width="64" height="12" rx="6" fill="url(#t)"/>`);

const lampDefinitions = (p: Paint) =>
  bodies(p) +
  round('c', 'cx=".5" cy="-.05" r="1.02"', [0, p.warm, 0.75], [0.55, p.warm, 0.28], [1, p.warm, 0]) +
  round('a', '', [0, p.warm, 0.5], [1, p.warm, 0]);

const lampParts = (
  p: Paint,
  on: boolean,
) => `${on ? '<circle cx="60" cy="56" r="52" fill="url(#a)"/>' : ''}${foot(p)}
  ${on ? `<ellipse cx="60" cy="95" rx="21" ry="5" fill="${p.warm}" opacity=".35"/>` : ''}
  <path d="M58 52h4v43.3c0 .5-.9.9-2 .9s-2-.4-2-.9z" fill="url(#s)"/>
  ${on ? '<path d="M30 55h60l13 39c-9 6-26 9-43 9s-34-3-43-9z" fill="url(#c)"/>' : ''}
  <path d="M28 54c0-21 13.5-35 32-35s32 14 32 35c0 4-14.3 7-32 7s-32-3-32-7z" fill="url(#h)"/>
  <ellipse cx="60" cy="54" rx="32" ry="7" fill="${on ? '#ffe3b3' : p.side}"/><ellipse cx="60" cy="54.6" rx="${on ? 15 : 10}" ry="3.4" fill="${on ? '#fff8ea' : p.deep}"/>
  <path d="M36 46c1.5-11 8.5-19.5 18.5-21.8C47 29 42.5 36.5 41.5 46.8c-2-.2-3.8-.5-5.5-.8z" fill="#fff" opacity=".75"/>
  <circle cx="60" cy="18.5" r="3" fill="${p.accent}"/>`;

export const lamp = (p: Paint) => square(`${defs(lampDefinitions(p))}${lampParts(p, true)}`);
export const lampOff = (p: Paint) => square(`${defs(bodies(p))}${lampParts(p, false)}`);

export const lampGroup = (p: Paint) =>
  square(`${defs(`${lampDefinitions(p)}<g id="lamp">${lampParts(p, true)}</g>`)}
  <use href="#lamp" transform="translate(-3 8) scale(.58)"/><use href="#lamp" transform="translate(53 8) scale(.58)"/>
  <use href="#lamp" transform="translate(19 31) scale(.68)"/>`);

export const vacuum = (p: Paint) =>
  square(`${defs(cameraDefinitions(p))}
  ${standing(p, 60, 90, 58, 11)}
  <path d="M12 61v14c0 12.5 21.5 23 48 23s48-10.5 48-23V61z" fill="${p.glass}"/>
  <path d="M12 61v8c0 12.5 21.5 23 48 23s48-10.5 48-23v-8z" fill="url(#s)"/>
  <ellipse cx="60" cy="60" rx="48" ry="23" fill="url(#h)"/>
  <path d="M43 49v7c0 4 7.6 7 17 7s17-3 17-7v-7z" fill="url(#g)"/><ellipse cx="60" cy="48" rx="17" ry="7.5" fill="url(#b)"/>
  <path d="M20 57c3-8 13-14 25-16-7 5-12 11-13 18-5 0-9-.5-12-2z" fill="#fff" opacity=".8"/>
  ${button(p, 60, 74)}`);

const car = (p: Paint) =>
  `<path d="M41 98h9v6h-9zM70 98h9v6h-9z" fill="#0b0e15"/><path d="M46 80l3.5-8c.7-1.5 2-2.5 3.7-2.5h13.6c1.7 0 3 1 3.7 2.5l3.5 8z" fill="${p.night}"/>
  <path d="M49 79.5l2.7-6c.4-1 1.2-1.5 2.2-1.5h12.2c1 0 1.8.5 2.2 1.5l2.7 6z" fill="#5f86c9" opacity=".5"/>
  <path d="M44 79h32c3 0 5 2 5 5v14c0 1.7-1 3-3 3H42c-2 0-3-1.3-3-3V84c0-3 2-5 5-5z" fill="url(#h)"/>
  <path d="M52 91h16" stroke="${p.deep}" stroke-width="3" stroke-linecap="round"/><circle cx="45" cy="88" r="3" fill="${p.warm}"/><circle cx="75" cy="88" r="3" fill="${p.warm}"/>`;

const boards = (number: number) =>
  Array.from(
    { length: number },
    (_, row) => `<rect y="${row * 11.4}" width="74" height="10.8" rx="1.5" fill="url(#t)"/>`,
  ).join('');
const board = (p: Paint) => down('t', [0, p.shine], [0.7, p.body], [1, p.deep]);

/** What lies behind a rolling door. */
const inside = (p: Paint) =>
  `<path d="M23 47h74v57H23z" fill="url(#i)"/><path d="M23 104l9-9h56l9 9z" fill="${p.warm}" opacity=".35"/>${car(p)}`;

/** The front of a house, around a door of so many boards. */
const garage = (p: Paint, behind: string, number: number) =>
  square(`${defs(bodies(p) + board(p) + down('i', [0, p.warm], [0.2, '#b98a4c'], [0.75, p.glass]))}
  ${standing(p, 60, 104, 58)}
  <path d="M57.5 11.5c1.5-1 3.5-1 5 0L111 38c2 1.2 1.5 4-1 4H10c-2.5 0-3-2.8-1-4z" fill="url(#s)"/>
  <path d="M12 39h96v62c0 2-1 3-3 3H15c-2 0-3-1-3-3z" fill="url(#h)"/>${behind}<g transform="translate(23 47)">${boards(number)}</g>${button(p, 60, 29, 3.4)}`);

export const garageClosed = (p: Paint) => garage(p, `<path d="M23 47h74v57H23z" fill="${p.night}"/>`, 5);
export const garageOpen = (p: Paint) => garage(p, inside(p), 1);

/** The open garage and its door, for a door that moves. */
export const garageHouse = (p: Paint) => garage(p, inside(p), 0);
export const garageDoor = (p: Paint) =>
  svg(74, 57, `${defs(board(p))}<path d="M0 0h74v57H0z" fill="${p.night}"/>${boards(5)}`);

export const unknownDevice = (p: Paint) =>
  square(`${defs(bodies(p))}
  ${foot(p)}${neck}
  <rect x="27" y="17" width="66" height="66" rx="24" fill="url(#h)"/>
  <circle cx="60" cy="48" r="17" fill="none" stroke="${p.deep}" stroke-width="4.2" stroke-linecap="round" stroke-dasharray=".1 8.8"/>
  ${button(p, 60, 73, 2.6)}`);
