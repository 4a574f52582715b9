import { cameraDefinitions, cameraParts } from './devices';
import { bodies, defs, down, light as p, round, slope, standing, svg } from './paint';
import { padlock, plant, warmth } from './scenes';

const warm = slope('d', [0, '#f8ba58'], [1, '#e08a0c']);

const bow = (x: number, y: number, size: number, color: string) =>
  `<g transform="translate(${x} ${y}) scale(${size / 24})"><path d="M12 11C8 11 3.5 9.5 3.5 6a3 3 0 0 1 3.3-3C9.5 3 11.5 6.5 12 11zM12 11c4 0 8.5-1.5 8.5-5a3 3 0 0 0-3.3-3C14.5 3 12.5 6.5 12 11z" fill="${color}"/><circle cx="12" cy="10.5" r="2.6" fill="${color}"/></g>`;

/** A plan to try out, in a row of plans. */
export const freeTrial = (size = 40) =>
  svg(
    size,
    size,
    `${defs(warm)}<rect width="${size}" height="${size}" rx="${size / 4}" fill="url(#d)"/><g transform="scale(${size / 40})">
  ${bow(11.5, 4.5, 17, '#fff')}<rect x="9" y="13.5" width="22" height="6" rx="2" fill="#fff"/><path d="M10.5 21h19v8a2.5 2.5 0 0 1-2.5 2.5H13a2.5 2.5 0 0 1-2.5-2.5z" fill="#fff" opacity=".8"/><path d="M18.5 13.5h3v18h-3z" fill="#e08a0c"/></g>`,
  );

/** A voucher with a field to scratch. */
export const voucher = () =>
  svg(
    375,
    237,
    `${defs(`${bodies(p)}${warmth(p)}${warm}`)}${standing(p, 190, 208, 150, 12)}
  <g transform="rotate(-5 187 118)"><rect x="56" y="44" width="262" height="156" rx="16" fill="#c96f00"/><rect x="56" y="39" width="262" height="156" rx="16" fill="url(#d)"/>
  <path d="M196 39h50l-60 156h-50z" fill="#fff" opacity=".12"/><path d="M262 39h16v156h-16z" fill="#fff" opacity=".85"/>${bow(228, 62, 84, '#fff')}
  <rect x="76" y="146" width="150" height="28" rx="8" fill="#fff" opacity=".92"/><path d="M88 160h126" stroke="${p.deep}" stroke-width="7" stroke-linecap="round" stroke-dasharray=".1 14"/>
  <path d="M78 66h56M78 82h34" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".75"/></g>`,
  );

/** Recordings behind lock and key, on a page-wide picture. */
export const privacy = () =>
  svg(
    325,
    333,
    `${defs(`${bodies(p)}${warmth(p)}${down('y', [0, '#eef3fb'], [1, '#cfdaf0'])}`)}<path d="M0 0h325v333H0z" fill="url(#y)"/>
  <g fill="#fff" opacity=".35"><circle cx="163" cy="150" r="138"/><circle cx="163" cy="150" r="104"/></g>
  <path d="M157 42a16 16 0 0 1 11 0l64 23a16 16 0 0 1 11 15v62c0 54-33 92-72 113a17 17 0 0 1-16 0c-39-21-72-59-72-113V80a16 16 0 0 1 10-15z" fill="url(#s)"/>
  <path d="M157 36a16 16 0 0 1 11 0l64 23a16 16 0 0 1 11 15v62c0 54-33 92-72 113a17 17 0 0 1-16 0c-39-21-72-59-72-113V74a16 16 0 0 1 10-15z" fill="url(#h)"/>
  <g transform="translate(76 66) scale(1.15)">${padlock(p)}</g>${standing(p, 163, 296, 84, 9)}${standing(p, 271, 302, 40)}
  <g transform="translate(63 118) scale(1.75)">${plant(p)}</g>`,
  );

/** A camera under examination. */
export const examination = () =>
  svg(
    305,
    180,
    `${defs(`${cameraDefinitions(p)}${warmth(p)}${slope('y', [0, '#fdf4e4'], [1, '#f8dfb4'])}${round('v', '', [0, '#fff', 0.9], [1, '#fff', 0.35])}`)}<path d="M0 0h305v180H0z" fill="url(#y)"/>
  <g transform="translate(62 10) scale(1.35)">${cameraParts(p)}</g>
  <path d="M78 44V34a12 12 0 0 1 12-12h10M186 22h10a12 12 0 0 1 12 12v10M208 138v10a12 12 0 0 1-12 12h-10M100 160H90a12 12 0 0 1-12-12v-10" fill="none" stroke="${p.accent}" stroke-width="5" stroke-linecap="round"/>
  <path d="M222 134l26 26" stroke="url(#s)" stroke-width="13" stroke-linecap="round"/><circle cx="203" cy="112" r="32" fill="url(#v)"/><circle cx="203" cy="112" r="32" fill="none" stroke="url(#h)" stroke-width="9"/><path d="M189 113l10 10 18-20" fill="none" stroke="#13c69a" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

/** A soft hint of what a service is about, behind the text that tells it. */
const behindText = (color: string, content: string) =>
  svg(
    219,
    147,
    `<g fill="none" stroke="${color}" stroke-width="7" stroke-linecap="round" stroke-linejoin="round" opacity=".22">${content}</g>`,
  );

export const safeHome = () =>
  behindText(
    p.accent,
    '<path d="M106 24a8 8 0 0 1 8 0l52 19a8 8 0 0 1 6 8v33c0 27-24 44-58 58a8 8 0 0 1-7 0c-34-14-58-31-58-58V51a8 8 0 0 1 6-8z"/><circle cx="110" cy="72" r="24"/><circle cx="110" cy="72" r="8"/><path d="M110 96v18M94 114h32"/>',
  );
export const albums = () =>
  behindText(
    '#7775df',
    '<rect x="52" y="42" width="116" height="84" rx="12"/><path d="M72 24h76M58 106l26-26a8 8 0 0 1 11 0l17 17 9-9a8 8 0 0 1 11 0l30 30M138 64v.1"/>',
  );

/** Cloud storage among the goods of an order, on a ground of the good's colour. */
export const storedInCloud = () =>
  svg(
    90,
    90,
    '<path d="M33 61a10.5 10.5 0 0 1-1.5-20.9A14.7 14.7 0 0 1 59.5 43.7 9 9 0 0 1 58.5 61z" fill="#fff"/><path d="M35.5 42.5a10.5 10.5 0 0 1 9-8.4" fill="none" stroke="#000" stroke-opacity=".1" stroke-width="2.6" stroke-linecap="round"/>',
  );

/** The app as it lies on the phone's home screen. */
export const appIcon = () =>
  svg(
    120,
    120,
    `${defs(`${bodies(p)}${slope('d', [0, '#ffc163'], [0.55, '#f18d00'], [1, '#d97a00'])}${round('l', 'cx=".42" cy=".36"', [0, '#5f86c9'], [0.5, '#22345a'], [1, '#0b101c'])}`)}<rect width="120" height="120" rx="27" fill="url(#d)"/>
  <path d="M54 24.5a9 9 0 0 1 12 0l29 25.5a9 9 0 0 1 3 6.7V86a10 10 0 0 1-10 10H32a10 10 0 0 1-10-10V56.7a9 9 0 0 1 3-6.7z" fill="#a85f00" opacity=".35"/><path d="M54 21.5a9 9 0 0 1 12 0l29 25.5a9 9 0 0 1 3 6.7V83a10 10 0 0 1-10 10H32a10 10 0 0 1-10-10V53.7a9 9 0 0 1 3-6.7z" fill="url(#h)"/>
  <circle cx="60" cy="62" r="19" fill="#0b0e15"/><circle cx="60" cy="62" r="14" fill="url(#l)"/><circle cx="54.5" cy="56" r="3.6" fill="#fff" opacity=".85"/>`,
  );

const outcome = (from: string, to: string, mark: string) =>
  svg(
    90,
    90,
    `${defs(slope('d', [0, from], [1, to]))}<circle cx="45" cy="45" r="43" fill="${from}" opacity=".18"/><circle cx="45" cy="45" r="33" fill="url(#d)"/>
  <path d="${mark}" fill="none" stroke="#fff" stroke-width="6.5" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

/** How something ended, large over a page. */
export const succeeded = () => outcome('#4fdcb8', '#0fb48b', 'M31 46.5l9.5 9.5 19-20.5');
export const failed = () => outcome('#ff8a8a', '#ee3d3d', 'M34 34l22 22M56 34L34 56');
export const pending = () => outcome('#ffc163', '#ea8500', 'M45 28v18l11 7');
