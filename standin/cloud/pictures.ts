/*
 * Draws the pictures that the cloud's addresses point to, as SVG text made on demand. An address
 * comes in through drawPicture, which looks either among the logos and static files or among the
 * samples. The samples are functions, so a drawing is made only when it is asked for, while the
 * logos are drawn once as the module loads. The helpers at the end compose larger pictures from
 * single devices.
 */
import * as devices from '../../artwork/devices';
import { files } from '../../artwork/files';
import { sign } from '../../artwork/marks';
import { defs, light, type Paint, sized, slope, svg } from '../../artwork/paint';
import { anna, ben } from '../../artwork/people';
import { glintra, planRight } from '../../artwork/plans';
import { dayView, nightView } from '../../artwork/views';
import type { GlyphName } from '../../src/core/ui/glyphs';

/**
 * Returns a function instead of a drawing, so that the table of samples costs nothing until one of
 * them is wanted.
 */
const device = (draw: (paint: Paint) => string) => () => draw(light);
const action = (glyph: GlyphName) => () => sign(glyph, light.accent);

/** What the cloud knows pictures of: products, what can be done with them, people, and the news. */
export const samples: Record<string, () => string> = {
  camera: device(devices.camera),
  'camera-duo': device(devices.twoLensCamera),
  nvr: device(devices.recorder),
  hub: device(devices.alarmHub),
  sensor: device(devices.accessory),
  bell: device(devices.chime),
  lock: device(devices.lock),
  lamp: device(devices.lamp),
  'lamp-off': device(devices.lampOff),
  'lamp-group': device(devices.lampGroup),
  garage: device(devices.garageClosed),
  'garage-open': device(devices.garageOpen),
  vacuum: device(devices.vacuum),
  control: action('power'),
  timer: action('clock'),
  message: action('bell'),
  cloud: action('cloud'),
  'right-storage': () => planRight(glintra, 'cloud'),
  'right-ai': () => planRight(glintra, 'ai'),
  anna,
  ben,
  banner,
  'news-0': article(devices.chime, '#fdf4e4', '#f5d59c'),
  'news-1': article(devices.camera, '#eff3fb', '#c8d4ed'),
  'news-2': article(devices.lampGroup, '#3b4356', '#141821'),
  'news-3': () => sized(350, dayView()),
  preview: () => sized(350, dayView()),
  latest: () => sized(350, nightView()),
};

/** The companies' own marks are theirs to give; until then their names are written. */
const logos: Record<string, string> = {
  'paypalIcon.png': logo('PayPal', '#12306b', 62),
  'momopay-1670565477.png': logo('M', '#a50064', 25),
  ...Object.fromEntries(
    ['Visa', 'Master', 'Amex', 'Unionpay', 'Discover', 'JCB', 'DinersClub', 'CartesBancaires'].map((name) => [
      `${name}.png`,
      logo(name, '#12306b', name.length * 10),
    ]),
  ),
};

/** Draws what stands at an address of the picture servers, or nothing where no picture is. */
export function drawPicture(address: string): string | undefined {
  // The base lets a bare path work as well as a full address. Host and query are dropped, so only
  // the path decides which picture is drawn.
  const path = decodeURIComponent(new URL(address, 'https://pictures.standin.test').pathname);
  // Static files are known by what follows the folder below webfrontstatic. They never fall back
  // to a sample: an unknown one gives undefined.
  const [, own] = path.match(/^\/webfrontstatic\/[^/]+\/(.+)/) ?? [];
  if (own) return logos[own] ?? files[own]?.();
  const name = path.replace(/^\/|\.\w+$/g, '');
  if (name.includes('missing')) return undefined;
  // The full name is tried first, then the part before the first hyphen. "lamp-off" has a drawing
  // of its own, "camera-42" is drawn as "camera", and "news-9" ends as the unknown device because
  // there is no plain "news".
  const [kind] = name.split('-');
  return (samples[name] ?? samples[kind] ?? device(devices.unknownDevice))();
}

/**
 * Only the first svg tag gets the position, so tags nested inside the drawing keep theirs.
 */
const placed = (drawing: string, x: number, width: number) =>
  sized(width, drawing).replace('<svg ', `<svg x="${x}" y="15" `);

/**
 * The fill refers to the slope by the name "n", so the two must change together.
 */
function ground(width: number, height: number, from: string, to: string, content: string) {
  const paint = defs(slope('n', [0, from], [1, to]));
  return svg(width, height, `${paint}<path d="M0 0h${width}v${height}H0z" fill="url(#n)"/>${content}`);
}

/** The picture over a piece of news: an object on a ground of its own. */
function article(draw: (paint: Paint) => string, from: string, to: string) {
  // Article runs while the samples are being built, before placed has its value, so the drawing
  // has to wait inside this function. The object is centred: 90 + 170 leaves 90 of the 350.
  return () => ground(350, 200, from, to, placed(draw(light), 90, 170));
}

/**
 * Three devices stand side by side at 45, 157 and 269. The last ends at 381, which leaves the same
 * 45 at the right of 426.
 */
function banner() {
  const family = [devices.lamp, devices.twoLensCamera, devices.camera];
  const row = family.map((draw, index) => placed(draw(light), 45 + index * 112, 112));
  return ground(426, 142, '#fdf4e4', '#f5d59c', row.join(''));
}

/**
 * Must stay a function declaration, since the table of logos calls it further up while the module
 * loads.
 */
function logo(name: string, ink: string, width: number) {
  return svg(
    width,
    20,
    `<text x="${width / 2}" y="15" font-size="16" font-family="sans-serif" font-weight="700" font-style="italic" text-anchor="middle" fill="${ink}">${name}</text>`,
  );
}
