import { garageDoor, garageHouse, unknownDevice, vacuum } from './devices';
import { dark, light, type Paint } from './paint';
import { dock, dot, dust, dustBox, glow, phone, sparkle } from './robotGuide';
import { emptyList, offline } from './scenes';

const origin = '// Written by `npm run artwork` from the drawings in artwork/.\n';

/** The place where a drawing is used gives it its size. */
const unsized = (xml: string) => xml.replace(/^<svg .*?(viewBox="[^"]+").*?>/, '<svg $1>');

type Color = keyof Paint;

const changing = (Object.keys(light) as Color[]).filter((name) => light[name] !== dark[name]);

/** Paints with the names of those colours that a dark page changes, so that the app can fill them in. */
const named = {
  ...light,
  ...Object.fromEntries(changing.map((name) => [name, `\${p.${name}}`])),
} as Paint;

const scenes = { empty: emptyList(named), offline: offline(named) };
const used = changing.filter((name) =>
  Object.values(scenes).some((xml) => xml.includes(String(named[name]))),
);

const paint = (name: string, colors: Paint) =>
  `const ${name} = {\n${used.map((color) => `  ${color}: '${colors[color]}',\n`).join('')}};\n`;

const scenesFile = `${origin}${paint('light', light)}
${paint('dark', dark)}
type Paint = typeof light;

const scenes = {
${Object.entries(scenes)
  .map(([name, xml]) => `  ${name}: (p: Paint) =>\n    \`${unsized(xml)}\`,\n`)
  .join('')}};

export type SceneName = keyof typeof scenes;

export const sceneXml = (name: SceneName, isDark: boolean) => scenes[name](isDark ? dark : light);
`;

const panel = {
  device: unknownDevice(light),
  garage: garageHouse(light),
  garageDoor: garageDoor(light),
  robot: vacuum(light),
  dock: dock(),
  glow: glow(),
  phone: phone(),
  dot: dot(),
  dust: dust(),
  dustBox: dustBox(),
  sparkle: sparkle(),
};

const panelFile = `${origin}export const drawings = {
${Object.entries(panel)
  .map(([name, xml]) => `  ${name}: \`${unsized(xml)}\`,\n`)
  .join('')}};
`;

/** The code of the drawings that must show without a network, and of those that move. */
export const appFiles = {
  'src/core/ui/scenes.ts': scenesFile,
  'src/features/panel/cells/drawings.ts': panelFile,
};
