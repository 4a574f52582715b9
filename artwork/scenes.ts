import { cameraDefinitions, cameraParts, foot } from './devices';
import { across, bodies, defs, floor, type Paint, slope, square, standing, svg } from './paint';

const scene = (content: string) => svg(160, 120, content);

export const warmth = (p: Paint) =>
  slope('w', [0, p.warm], [0.5, p.accent]) + across('o', [0, p.warm], [0.45, p.accent], [1, '#c96f00']);

const leaf = (d: string, color: string) => `<path d="${d}" fill="${color}"/>`;

/** Keeps company wherever there is nothing else. */
export const plant = (
  p: Paint,
) => `${leaf('M125 84c-9-4-13-13-10-23 8 4 12 13 10 23z', p.leaf)}${leaf('M126 84c-2-11 2-21 10-27 4 10 0 21-10 27z', p.leafLight)}${leaf('M127 85c3-7 9-11 17-11-2 7-9 12-17 11z', p.leaf)}
  <path d="M114 84h24l-2.6 17.5c-.3 2.2-2.2 3.8-4.4 3.8h-10c-2.2 0-4.1-1.6-4.4-3.8z" fill="url(#o)"/><rect x="112" y="81.5" width="28" height="6" rx="3" fill="url(#w)"/>`;

/** An outline of dots for what is not there. */
const missing = (p: Paint, d: string, width = 3) =>
  `<path d="${d}" fill="none" stroke="${p.hint}" stroke-width="${width}" stroke-linecap="round" stroke-dasharray=".1 ${width * 2}"/>`;

const row = (y: number, strength: number) =>
  `<g opacity="${strength}"><circle cx="59" cy="${y}" r="5.5"/><path d="M71 ${y - 2.5}h26M71 ${y + 3.5}h15"/></g>`;

export const emptyList = (p: Paint) =>
  scene(`${defs(floor(p) + warmth(p))}
  ${standing(p, 82, 107, 60)}
  <rect x="33" y="27" width="68" height="74" rx="11" fill="${p.back}" transform="rotate(-8 67 64)"/>
  <rect x="44" y="19" width="70" height="84" rx="11" fill="${p.paper}" stroke="${p.paperEdge}"/>
  <g fill="none" stroke="${p.hint}" stroke-width="2" stroke-linecap="round" stroke-dasharray=".1 4">${row(43, 1)}${row(64, 0.75)}${row(85, 0.45)}</g>
  <rect x="64" y="13" width="30" height="12" rx="6" fill="url(#w)"/><circle cx="79" cy="19" r="2" fill="#fff" opacity=".9"/>${plant(p)}`);

/** Pulled out of the wall, beside what it fed. */
export const router = (p: Paint) => `${standing(p, 80, 106, 64)}
  ${missing(p, 'M54 49a17 17 0 0 1 24 0M44 38a32 32 0 0 1 44 0M34 27a46 46 0 0 1 64 0', 3.4)}
  <path d="M33 78l-5-28c-.5-3 3.5-4 4.5-1L41 78zM99 78l5-28c.5-3-3.5-4-4.5-1L91 78z" fill="url(#s)"/>
  <path d="M108 97c12 0 8-14 17-14h3" fill="none" stroke="${p.deep}" stroke-width="3.4" stroke-linecap="round"/>
  <rect x="23" y="73" width="86" height="32" rx="13" fill="url(#h)"/>
  <path d="M40 89h26" stroke="${p.side}" stroke-width="4" stroke-linecap="round"/><circle cx="84" cy="89" r="2.6" fill="${p.side}"/><circle cx="94" cy="89" r="2.6" fill="${p.accent}"/>
  <path d="M141 79h9M141 88h9" stroke="${p.deep}" stroke-width="3" stroke-linecap="round"/><path d="M127 83.5c0-7 4-11 11-11h2c2 0 3 1 3 3v16c0 2-1 3-3 3h-2c-7 0-11-4-11-11z" fill="url(#o)"/>`;

export const offline = (p: Paint) => scene(`${defs(bodies(p) + warmth(p))}${router(p)}`);

export const nobody = (p: Paint) =>
  scene(`${defs(bodies(p) + warmth(p))}
  ${standing(p, 80, 107, 66)}
  ${missing(p, 'M50 9a9 9 0 1 1-.1 0zM34 45c1-8 7-12 16-12s15 4 16 12M90 9a9 9 0 1 1-.1 0zM74 45c1-8 7-12 16-12s15 4 16 12', 2.6)}
  <path d="M31 100h8v5h-8zM101 100h8v5h-8z" fill="${p.deep}"/>
  <rect x="25" y="48" width="90" height="44" rx="14" fill="url(#h)"/>
  <path d="M32 78h76v17c0 4-2 6-6 6H38c-4 0-6-2-6-6z" fill="url(#s)"/><rect x="32" y="74" width="76" height="13" rx="6" fill="url(#b)"/>
  <rect x="17" y="65" width="19" height="37" rx="9" fill="url(#h)"/><rect x="104" y="65" width="19" height="37" rx="9" fill="url(#h)"/>
  <rect x="39" y="54" width="24" height="24" rx="7" fill="url(#w)" transform="rotate(-10 51 66)"/>
  <g transform="translate(14)">${plant(p)}</g>`);

export const noRoom = (p: Paint) =>
  scene(`${defs(bodies(p) + warmth(p))}
  ${standing(p, 78, 106, 58)}
  <path d="M43 105V25c0-6 4-10 10-10h42c6 0 10 4 10 10v80z" fill="url(#s)"/>
  <path d="M50 105V27c0-3 2-5 5-5h38c3 0 5 2 5 5v78z" fill="${p.back}"/><path d="M50 105V27c0-3 2-5 5-5h29c3 0 5 2 5 5v78z" fill="url(#h)"/>
  ${missing(p, 'M61 33h18v22H61zM61 66h18v28H61z', 2.4)}<circle cx="83.5" cy="65" r="3.4" fill="${p.accent}"/>${plant(p)}`);

export const noOrder = (p: Paint) =>
  scene(`${defs(bodies(p) + warmth(p))}
  ${standing(p, 80, 106, 58)}
  <path d="M58 42V32c0-9 6-15 15-15s15 6 15 15v10" fill="none" stroke="${p.accent}" stroke-width="4" stroke-linecap="round"/>
  <path d="M39 38h68c3 0 5 2 5.2 5l3.8 56c.2 4-2 6.5-6 6.5H36c-4 0-6.2-2.5-6-6.5l3.8-56c.2-3 2.2-5 5.2-5z" fill="url(#h)"/>
  <circle cx="58" cy="48" r="2.6" fill="${p.deep}"/><circle cx="88" cy="48" r="2.6" fill="${p.deep}"/>
  ${missing(p, 'M53 68h40M53 79h40M53 90h22', 2.6)}<g transform="translate(6)">${plant(p)}</g>`);

export const noDevice = (p: Paint) =>
  scene(`${defs(bodies(p) + warmth(p))}
  <g transform="translate(8 1)">${foot(p)}</g>${standing(p, 122, 106, 24, 4)}
  ${missing(p, 'M68 18a32 32 0 0 1 32 32a32 32 0 0 1-64 0a32 32 0 0 1 32-32zM68 34a16 16 0 0 1 16 16a16 16 0 0 1-32 0a16 16 0 0 1 16-16z', 3.2)}
  ${missing(p, 'M68 86v6', 3.2)}${plant(p)}`);

export const nothingNew = (p: Paint) =>
  scene(`${defs(bodies(p) + warmth(p))}
  ${standing(p, 76, 106, 62)}
  ${missing(p, 'M60 38c-6-7 6-11 0-19M76 38c-6-7 6-11 0-19', 3)}
  <path d="M100 60h7c7 0 12 5 12 11.5S114 83 107 83h-9" fill="none" stroke="url(#s)" stroke-width="7" stroke-linecap="round"/>
  <ellipse cx="68" cy="100.5" rx="47" ry="6.5" fill="${p.side}"/><ellipse cx="68" cy="98.5" rx="48" ry="6.5" fill="url(#b)"/>
  <path d="M34 50h68v20c0 20-12 31-34 31S34 90 34 70z" fill="url(#h)"/><ellipse cx="68" cy="50" rx="34" ry="7" fill="url(#b)"/><ellipse cx="68" cy="51" rx="29" ry="4.8" fill="#8a5a2b"/>
  <path d="M35 74c8 3 20 4.5 33 4.5s25-1.5 33-4.5c-.3 3-.9 5.7-1.8 8.2C91 84.5 80 86 68 86s-23-1.5-31.2-3.8c-.9-2.5-1.5-5.2-1.8-8.2z" fill="url(#w)"/>`);

export const padlock = (p: Paint) => `${standing(p, 76, 106, 56)}
  <path d="M52 58V42c0-15 9-25 23-25s23 10 23 25v16" fill="none" stroke="url(#s)" stroke-width="10"/>
  <rect x="37" y="50" width="79" height="55" rx="16" fill="url(#s)"/><rect x="34" y="50" width="79" height="55" rx="16" fill="url(#h)"/>
  <circle cx="73.5" cy="73" r="7.5" fill="url(#w)"/><path d="M71 76h5l2 13c.2 1.5-.5 2.5-2 2.5h-5c-1.5 0-2.2-1-2-2.5z" fill="${p.accent}"/>`;

export const noPermission = (p: Paint) =>
  scene(`${defs(bodies(p) + warmth(p))}${padlock(p)}<g transform="translate(6)">${plant(p)}</g>`);

export const expired = (p: Paint) =>
  scene(`${defs(bodies(p) + warmth(p))}
  ${standing(p, 76, 106, 50)}
  <path d="M52 26h48c0 18-4 26-17 35 13 9 17 17 17 35H52c0-18 4-26 17-35-13-9-17-17-17-35z" fill="${p.back}" opacity=".9"/>
  <path d="M57 94c1-10 8-15 19-15s18 5 19 15z" fill="url(#w)"/><path d="M57 28c.5 9 2.5 15 6 20-3-7-4-13-3.5-20z" fill="#fff" opacity=".7"/>
  <path d="M76 62v14" stroke="${p.accent}" stroke-width="2" stroke-linecap="round" stroke-dasharray=".1 4"/>
  <rect x="42" y="15" width="68" height="12" rx="6" fill="url(#h)"/><rect x="42" y="93" width="68" height="12" rx="6" fill="url(#h)"/>
  <g transform="translate(5)">${plant(p)}</g>`);

export const noPlan = (p: Paint) =>
  scene(`${defs(bodies(p) + warmth(p))}<g transform="translate(8 1)">${foot(p)}</g>${standing(p, 122, 106, 24, 4)}
  ${missing(p, 'M66 13a6 6 0 0 1 4 0l25 9a6 6 0 0 1 4 6v21c0 18-12 30-28 38a6 6 0 0 1-6 0c-16-8-28-20-28-38V28a6 6 0 0 1 4-6zM56 47l9 9 16-18', 3.2)}${plant(p)}`);

/** A camera with its lid closed, for what is switched off. */
export const asleep = (p: Paint) =>
  scene(`${defs(cameraDefinitions(p) + warmth(p))}<g transform="translate(10 1)">${cameraParts(p)}<circle cx="60" cy="50" r="25.5" fill="url(#h)"/>
  <path d="M43 51c8 7 26 7 34 0M47 58l-3.5 4M60 61v5M73 58l3.5 4" fill="none" stroke="${p.deep}" stroke-width="3.6" stroke-linecap="round"/></g>
  <path d="M134 37a15 15 0 1 1-15-20 12 12 0 0 0 15 20z" fill="url(#w)"/>${standing(p, 126, 106, 24, 4)}${plant(p)}`);

export const thanks = (p: Paint) =>
  scene(`${defs(bodies(p) + warmth(p))}${standing(p, 80, 107, 44)}
  <path d="M80 62c0-12-2-20-2-20" fill="none" stroke="${p.leaf}" stroke-width="4" stroke-linecap="round"/>
  <path d="M78 45C64 37 56 30 56 21a11 11 0 0 1 22-3 11 11 0 0 1 22 3c0 9-8 16-22 24z" fill="url(#w)"/><path d="M62 22c0-4 2-6 5-6.5" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity=".7"/>
  <g transform="translate(-98 -41) scale(1.41)">${plant(p)}</g>`);

export const mapPin = (p: Paint) =>
  square(`${defs(floor(p) + warmth(p))}${standing(p, 60, 108, 22, 6)}
  <path d="M60 10a34 34 0 0 1 34 34c0 22-18 40-29 59a6 6 0 0 1-10 0C44 84 26 66 26 44a34 34 0 0 1 34-34z" fill="url(#o)"/><circle cx="60" cy="44" r="14" fill="#fff"/>`);
