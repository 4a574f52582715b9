import type { GlyphName } from '../src/core/ui/glyphs';
import { cameraDefinitions, cameraParts } from './devices';
import { glyphParts } from './marks';
import { defs, down, light as objects, slope, svg } from './paint';

/** The colours of a plan level: those of its cards, and those that white stands on. */
export interface PlanPaint {
  pale: string;
  light: string;
  card: string;
  strong: string;
  deep: string;
  /** What the level's shield bears, on a square of 24 units. */
  mark: string;
}

export const basic: PlanPaint = {
  pale: '#f8f9fc',
  light: '#eff3fb',
  card: '#c8d4ed',
  strong: '#7aa3e4',
  deep: '#3f70c4',
  mark: 'M7.5 12l3.2 3.2 5.8-6.4',
};

export const plus: PlanPaint = {
  pale: '#fffaef',
  light: '#fdf2de',
  card: '#f5d59c',
  strong: '#f8ba58',
  deep: '#e08a0c',
  mark: 'M12 7v9.5M7.3 11.7h9.4',
};

export const starter: PlanPaint = {
  pale: '#f4f8fb',
  light: '#eef3f7',
  card: '#c6d5e0',
  strong: '#93b7cd',
  deep: '#54819d',
  mark: 'M12 16.5v-5M12 11.5c0-2.5 1.7-4 4.5-4 0 2.5-1.7 4-4.5 4zM12 13c0-2-1.5-3.2-3.8-3.2 0 2 1.5 3.2 3.8 3.2z',
};

export const entry: PlanPaint = {
  pale: '#fbf6f6',
  light: '#f8ebeb',
  card: '#ebcdcd',
  strong: '#e19b97',
  deep: '#bb5d5b',
  mark: 'M12 8.5a3.3 3.3 0 1 1 0 6.6a3.3 3.3 0 1 1 0-6.6z',
};

export const glintra: PlanPaint = {
  pale: '#f6f5fb',
  light: '#f2f1fc',
  card: '#d5d2f3',
  strong: '#a5a2f1',
  deep: '#6c69d6',
  mark: 'M12 6.5c.5 3.3 2 4.8 5.3 5.3-3.3.5-4.8 2-5.3 5.3-.5-3.3-2-4.8-5.3-5.3 3.3-.5 4.8-2 5.3-5.3z',
};

/** One after the other: the levels that the app sells. */
export const levels = { basic, plus, starter, entry };

const ground = (p: PlanPaint) => slope('c', [0, p.light], [1, p.card]);
const strong = (p: PlanPaint) => slope('d', [0, p.strong], [1, p.deep]);

/** A shield, `size` high, in two halves of one colour. What a level's own bears must never be mirrored. */
const shield = (x: number, y: number, size: number, color: string, bears = '') => `
  <g transform="translate(${x} ${y}) scale(${size / 24})"><path d="M11.3 1.2a2 2 0 0 1 1.4 0l7 2.5A2 2 0 0 1 21 5.6v6c0 5-3.2 8.8-8.2 11.2a2 2 0 0 1-1.6 0C6.2 20.4 3 16.6 3 11.6v-6a2 2 0 0 1 1.3-1.9z" fill="${color}" opacity=".72"/>
  <path d="M12 1.1a2 2 0 0 1 .7.1l7 2.5A2 2 0 0 1 21 5.6v6c0 5-3.2 8.8-8.2 11.2a2 2 0 0 1-.8.2z" fill="${color}" opacity=".6"/>${bears}</g>`;

/** A flat card. Texts go over all of it, so its shield is only hinted at. */
const face = (x: number, y: number, width: number, height: number) => {
  const size = Math.min(height * 0.66, 110);
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="12" fill="url(#c)"/>
  <path d="M${x + width * 0.5} ${y}h${width * 0.2}l${-height * 0.6} ${height}h${-width * 0.2}z" fill="#fff" opacity=".22"/>
  <g opacity=".4">${shield(x + width - size - 14, y + height - size - height * 0.1, size, '#fff')}</g>`;
};

export const planCard = (p: PlanPaint, width = 325, height = 165) =>
  svg(width, height, defs(ground(p)) + face(0, 0, width, height));

/** The card lies a little in from the sides, on its own shadow. */
export const planCardOnPage = (p: PlanPaint, width = 345, height = 198) => {
  const [w, h] = [width - 20, height - 25];
  const shade = [8, 5, 2].map(
    (grown) =>
      `<rect x="${10 - grown + 6}" y="${10 - grown + 6}" width="${w + 2 * grown - 12}" height="${h + 2 * grown - 8}" rx="${10 + grown}" fill="${p.deep}" opacity=".07"/>`,
  );
  return svg(width, height, `${defs(ground(p))}${shade.join('')}${face(10, 0, w, h)}`);
};

/** The ribbon that names a level. It is folded around the edge of a card. */
export const ribbon = (p: PlanPaint) =>
  svg(
    60,
    30,
    `${defs(strong(p))}<path d="M54 24h6l-6 5.5z" fill="${p.deep}"/><path d="M54 24h6l-6 5.5z" opacity=".3"/>
  <path d="M11 4h46a3 3 0 0 1 3 3v17H11a10 10 0 0 1 0-20z" fill="url(#d)"/>`,
  );

const signOf = (p: PlanPaint) =>
  `<path d="${p.mark}" fill="none" stroke="${p.deep}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`;

/** A plan in a row, by its level. */
export const planMark = (p: PlanPaint, size = 40) =>
  svg(
    size,
    size,
    `${defs(strong(p))}<rect width="${size}" height="${size}" rx="${size / 4}" fill="url(#d)"/>${shield(size * 0.17, size * 0.17, size * 0.66, '#fff', signOf(p))}`,
  );

const rings = (x: number, y: number, ...radii: number[]) =>
  radii.map((r) => `<circle cx="${x}" cy="${y}" r="${r}" fill="#fff" opacity=".08"/>`).join('');

/** A right that a plan brings, in the colours of its level. */
export const planRight = (p: PlanPaint, name: GlyphName) =>
  svg(
    36,
    36,
    `${defs(ground(p))}<rect width="36" height="36" rx="10" fill="url(#c)"/><g transform="translate(7.2 7.2) scale(.9)">${glyphParts(name, p.deep)}</g>`,
  );

/** Behind the head of a page, under white texts. */
export const planHead = (p: PlanPaint, height = 255) =>
  svg(
    375,
    height,
    `${defs(strong(p))}<path d="M0 0h375v${height - 18}c-110 24-265 24-375 0z" fill="url(#d)"/>${rings(320, 40, 60, 110, 165)}`,
  );

/** What a plan is for: it keeps an eye on a home. Header and price card lie over the upper and lower third. */
export const planHero = (p: PlanPaint) =>
  svg(
    375,
    286,
    `${defs(strong(p) + cameraDefinitions(objects))}<path d="M0 0h375v286H0z" fill="url(#d)"/>${rings(187, 120, 90, 150, 215)}
  <g opacity=".3">${shield(102, 26, 170, '#fff')}</g><g transform="translate(127 48)">${cameraParts(objects)}</g>`,
  );

/** Behind the upper part of a device's service page; it fades into the page. */
export const planPage = (p: PlanPaint) =>
  svg(
    375,
    305,
    `${defs(down('v', [0, p.card], [0.45, p.light], [1, p.light, 0]))}<path d="M0 0h375v305H0z" fill="url(#v)"/>
  <g opacity=".5">${shield(235, 40, 150, '#fff')}</g>`,
  );

/** Behind lists and choices of any height. */
export const planGround = (p: PlanPaint, width = 345, height = 400) =>
  svg(
    width,
    height,
    `${defs(down('v', [0, p.light], [1, p.pale]))}<path d="M0 0h${width}v${height}H0z" fill="url(#v)"/>`,
  );

export const planChoice = (p: PlanPaint) =>
  svg(
    325,
    90,
    `${defs(slope('c', [0, p.pale], [1, p.card]))}<rect width="325" height="90" rx="10" fill="url(#c)"/>`,
  );

/** One camera that a plan has room for. */
export const seat = (p: PlanPaint) =>
  svg(
    20,
    20,
    `${defs(strong(p))}<circle cx="10" cy="8" r="6.5" fill="url(#d)"/><path d="M9 14h2v3H9z" fill="${p.deep}"/><rect x="5" y="16.5" width="10" height="2" rx="1" fill="${p.deep}"/>
  <circle cx="10" cy="8" r="3" fill="#fff"/><circle cx="10" cy="8" r="1.3" fill="${p.deep}"/>`,
  );
