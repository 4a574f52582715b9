import * as devices from '../../artwork/devices';
import { files } from '../../artwork/files';
import { sign } from '../../artwork/marks';
import { light, type Paint } from '../../artwork/paint';
import { anna, ben } from '../../artwork/people';
import { type GlyphPath, glyphs } from '../../src/core/ui/glyphs';

const device = (draw: (paint: Paint) => string) => () => draw(light);
const action = (glyph: string) => () => sign(glyph, light.accent);

/** What the cloud knows pictures of: products, people, and what can be done with a product. */
const samples: Record<string, () => string> = {
  camera: device(devices.camera),
  'camera-duo': device(devices.twoLensCamera),
  nvr: device(devices.recorder),
  hub: device(devices.alarmHub),
  sensor: device(devices.accessory),
  bell: device(devices.chime),
  lock: device(devices.lock),
  lamp: device(devices.lamp),
  'lamp-group': device(devices.lampGroup),
  garage: device(devices.garageClosed),
  vacuum: device(devices.vacuum),
  anna,
  ben,
  control: action('power'),
  timer: action('clock'),
  message: action('bell'),
  cloud: action('cloud'),
};

/** What the names of picture files speak of, the telling word first; the glyph shows it. */
const motifs: [word: RegExp, glyph: string][] = [
  [/defaultdevice$/, 'camera'],
  [/sensor/, 'sensor'],
  [/unse?lected|unseleted|check_n|check_disable|select_?d?$|small_n|checkbox_n/, 'unchecked'],
  [/check|select/, 'checked'],
  [/nextarrow|^right|moveto/, 'next'],
  [/nvrunfold/, 'up'],
  [/nvrfold/, 'down'],
  [/listicon_empty|cancel|close/, 'clear'],
  [/^del|delete|remove/, 'minus'],
  [/add/, 'plus'],
  [/success|succeed/, 'success'],
  [/fail|abnormal|error/, 'failure'],
  [/offline|wifi|wangluo|network/, 'offline'],
  [/hub/, 'alarmHub'],
  [/nvr|recorder/, 'recorder'],
  [/cloud/, 'cloud'],
  [/sdcard|cunchu|localrecording/, 'memoryCard'],
  [/alarm|message|bell/, 'bell'],
  [/qr|linked/, 'qrCode'],
  [/mail/, 'mail'],
  [/phone/, 'phone'],
  [/time|clock|shijian|timer/, 'clock'],
  [/lock|opendoor/, 'unlocked'],
  [/lamp/, 'power'],
  [/search/, 'search'],
  [/control|moving/, 'steer'],
  [/video|record|play/, 'video'],
  [/setting|management|edit|sort/, 'settings'],
  [/user|avat|member|account|share|anna|people/, 'person'],
  [/camera|ipc|device|cam|preview|appicon/, 'camera'],
];

/** A picture is a control, the ornament of a corner, a wide scene, or a thing on a tile. */
const corner = /detailbg/;
const control = /check|select|nextarrow|^right|^del|fold|listicon_empty|nav_|btn_/;
const scene = /^(?!.*icon).*(bg|card|banner|cover|slogan|preview|latest|record|image)/;

const levels: Record<string, number> = { basic: 215, plus: 36, entry: 2, starter: 200, lite: 180 };

/** Names that are known by how they are written. */
const logos: Record<string, string> = {
  paypalicon: logo(62, 20, '#12306b', 'PayPal'),
  momopay: logo(25, 25, '#a50064', 'M'),
};

/** Draws what stands at an address of the picture servers; what is called "missing" is not there. */
export function drawPicture(address: string): string | undefined {
  const path = decodeURIComponent(new URL(address, 'https://pictures.standin.test').pathname);
  const drawn =
    files[path.replace(/^\/webfrontstatic\/[^/]+\//, '')] ?? samples[path.replace(/^\/|\.png$/g, '')];
  if (drawn) return drawn();

  const file = path.split('/').at(-1)!.toLowerCase();
  const name = file.replace(/\..*|@.*/, '').replace(/-(min|\d+)$/, '');
  if (name.includes('missing')) return undefined;
  if (logos[name]) return logos[name];

  const level = Object.keys(levels).find((word) => name.includes(word));
  const hue = level ? levels[level] : hueOf(name);
  const glyph = motifs.find(([word]) => word.test(name))?.[1];
  if (glyph && control.test(name)) return svg(24, 24, glyphs[glyph].map((path) => draw(path)).join(''));

  const ink = `hsl(${hue} 45% 42%)`;
  if (corner.test(name)) return svg(120, 120, [110, 70].map((r) => arc(r, ink)).join(''));

  const [width, height] = scene.test(name) ? [350, 200] : [120, 120];
  const plain = glyph && new Set(glyphs[glyph].map(({ color }) => color)).size === 1;
  const sign = glyph
    ? glyphs[glyph].map((path) => draw(path, plain ? ink : undefined)).join('')
    : words(name, ink, width / height > 1 ? 1.6 : 1);
  const size = Math.min(width, height) * 0.5;
  const place = `translate(${(width - size) / 2} ${(height - size) / 2}) scale(${size / 24})`;
  return svg(
    width,
    height,
    `<linearGradient id="g" x2="1" y2="1"><stop stop-color="hsl(${hue} 70% 95%)"/><stop offset="1" stop-color="hsl(${hue} 55% 86%)"/></linearGradient>
    <rect width="${width}" height="${height}" fill="url(#g)"/>
    ${scene.test(name) && !/preview|latest|record/.test(name) ? '' : `<g transform="${place}">${sign}</g>`}`,
  );
}

function svg(width: number, height: number, content: string) {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
}

function logo(width: number, height: number, ink: string, name: string) {
  const text = `x="${width / 2}" y="${height / 2 + 5}" font-size="16" font-family="sans-serif"`;
  return svg(
    width,
    height,
    `<text ${text} font-weight="700" font-style="italic" text-anchor="middle" fill="${ink}">${name}</text>`,
  );
}

function draw({ d, color, line, opacity = 1 }: GlyphPath, ink = color) {
  const paint = line ? `fill="none" stroke="${ink}" stroke-width="${line * 0.8}"` : `fill="${ink}"`;
  return `<path d="${d}" ${paint} opacity="${opacity}" stroke-linecap="round" stroke-linejoin="round"/>`;
}

const arc = (radius: number, ink: string) => `<circle cx="120" r="${radius}" fill="${ink}" opacity="0.08"/>`;

function words(name: string, ink: string, width: number) {
  const said = name.split(/[\W_]+/).filter((word) => !/^(|common|icon|pic|btn|mobile|img)$/.test(word));
  return said
    .slice(0, 3)
    .map(
      (word, row) =>
        `<text x="12" y="${10 + row * 6}" font-size="${Math.min(5, (36 * width) / word.length)}" font-family="sans-serif" text-anchor="middle" fill="${ink}">${word}</text>`,
    )
    .join('');
}

const hueOf = (name: string) => [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 360, 7);
