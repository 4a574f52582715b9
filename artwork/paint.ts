/** What every object is painted with: one light from the upper left, cool white bodies, one warm accent. */
export interface Paint {
  shine: string;
  body: string;
  side: string;
  deep: string;
  glass: string;
  night: string;
  accent: string;
  warm: string;
  leaf: string;
  leafLight: string;
  shadow: string;
  shadowStrength: number;
  /** Flat things that stand in a scene, such as a sheet of paper. */
  paper: string;
  paperEdge: string;
  /** What lies behind them. */
  back: string;
  /** What is hinted at, and not there. */
  hint: string;
}

export const light: Paint = {
  shine: '#ffffff',
  body: '#e9ecf2',
  side: '#c6cdd9',
  deep: '#aab2c1',
  glass: '#3b4356',
  night: '#141821',
  accent: '#f18d00',
  warm: '#ffc163',
  leaf: '#5fa48d',
  leafLight: '#86c2ab',
  shadow: '#1c2536',
  shadowStrength: 0.2,
  paper: '#ffffff',
  paperEdge: '#e4e7ee',
  back: '#e6e9f0',
  hint: '#c3cad6',
};

export const dark: Paint = {
  ...light,
  shine: '#f4f6fa',
  body: '#d9dde6',
  side: '#a7afbe',
  deep: '#7d8698',
  leaf: '#4f8d78',
  leafLight: '#71ac96',
  shadow: '#000000',
  shadowStrength: 0.55,
  paper: '#34373e',
  paperEdge: '#454952',
  back: '#292b31',
  hint: '#6b7280',
};

type Stop = [at: number, color: string, opacity?: number];

const stops = (list: Stop[]) =>
  list
    .map(
      ([at, color, opacity]) =>
        `<stop offset="${at}" stop-color="${color}"${opacity === undefined ? '' : ` stop-opacity="${opacity}"`}/>`,
    )
    .join('');

const linear =
  (ends: string) =>
  (id: string, ...list: Stop[]) =>
    `<linearGradient id="${id}"${ends}>${stops(list)}</linearGradient>`;

export const across = linear('');
export const down = linear(' x2="0" y2="1"');
/** From the light to the shade. */
export const slope = linear(' x1=".15" y1="0" x2=".8" y2="1"');

export const round = (id: string, place: string, ...list: Stop[]) =>
  `<radialGradient id="${id}"${place && ` ${place}`}>${stops(list)}</radialGradient>`;

/** What the parts of a drawing are painted with, as `url(#id)`. */
export const defs = (definitions: string) => `<defs>${definitions}</defs>`;

/** A whole drawing. It keeps only those gradients that it uses. */
export function svg(width: number, height: number, content: string) {
  const drawn = content
    .replace(/\n\s*/g, '')
    .replace(/<(\w+Gradient) id="(\w+)".*?<\/\1>/g, (gradient, _, id) =>
      content.includes(`url(#${id})`) ? gradient : '',
    );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${drawn}</svg>`;
}

/** The same drawing for another place. */
export const sized = (width: number, drawing: string) =>
  drawing.replace(
    / width="([\d.]+)" height="([\d.]+)"/,
    (_, from, height) => ` width="${width}" height="${(width * height) / from}"`,
  );

export const square = (content: string) => svg(120, 120, content);

/** What stands on a floor needs `floor` among its definitions. */
export const floor = ({ shadow }: Paint) => round('f', '', [0, shadow], [0.55, shadow, 0.45], [1, shadow, 0]);

export const standing = ({ shadowStrength }: Paint, x: number, y: number, width: number, height = 7) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}" fill="url(#f)" opacity="${shadowStrength}"/>`;

/** Surfaces that look up, rounded sides, and fronts. */
export const bodies = (p: Paint) =>
  floor(p) +
  slope('b', [0, p.shine], [1, p.body]) +
  across('s', [0, p.side], [0.35, p.body], [1, p.deep]) +
  slope('h', [0, p.shine], [0.55, p.body], [1, p.side]);
