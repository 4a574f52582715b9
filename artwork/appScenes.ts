import { dark, light, type Paint } from './paint';
import { emptyList, offline } from './scenes';

type Color = keyof Paint;

const changing = (Object.keys(light) as Color[]).filter((name) => light[name] !== dark[name]);

/** Paints with the names of those colours that a dark page changes, so that the app can fill them in. */
const named = {
  ...light,
  ...Object.fromEntries(changing.map((name) => [name, `\${p.${name}}`])),
} as Paint;

const drawings = { empty: emptyList(named), offline: offline(named) };
const used = changing.filter((name) =>
  Object.values(drawings).some((xml) => xml.includes(named[name] as string)),
);

const paint = (name: string, colors: Paint) =>
  `const ${name} = {\n${used.map((color) => `  ${color}: '${colors[color]}',\n`).join('')}};\n`;

/** The code of the scenes that must show without a network. */
export const appScenes = `// Written by \`npm run artwork\` from the drawings in artwork/.
${paint('light', light)}
${paint('dark', dark)}
type Paint = typeof light;

const scenes = {
${Object.entries(drawings)
  .map(
    ([name, xml]) =>
      `  ${name}: (p: Paint) =>\n    \`${xml.replace(/ xmlns="[^"]+"| width="160" height="120"/g, '')}\`,\n`,
  )
  .join('')}};

export type SceneName = keyof typeof scenes;

export const sceneXml = (name: SceneName, isDark: boolean) => scenes[name](isDark ? dark : light);
`;
