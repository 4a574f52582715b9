import { type ParseArgsConfig, parseArgs } from 'node:util';
import { hostModules } from '../standin/entries';
import type { PhoneSettings } from '../standin/phone';
import { type Place, placesIn, type Road, roadTo } from '../standin/ways';

export const usage = `
  --picture FILE     where to
  --pictures FOLDER  saves one of every screen, where no place is named
  --press TEXT       presses what bears this text, or that of this key, before the picture; may be given several times
  --language ar  --country TH  --width 320  --font 1.3  --dark  --ios  --mainland`;

const common = {
  picture: { type: 'string' },
  pictures: { type: 'string' },
  press: { type: 'string', multiple: true },
  language: { type: 'string' },
  country: { type: 'string' },
  width: { type: 'string' },
  font: { type: 'string' },
  dark: { type: 'boolean' },
  ios: { type: 'boolean' },
  mainland: { type: 'boolean' },
  help: { type: 'boolean' },
} as const;

/** What the user wants of a walk: which place, if only one, and on which phone. */
export function readOptions<Own extends NonNullable<ParseArgsConfig['options']>>(own: Own) {
  const { values, positionals } = parseArgs({
    args: process.argv.slice(3),
    allowPositionals: true,
    options: { ...common, ...own },
  });
  const { language, country, width, font, dark, ios, mainland } = values as Values;
  const phone: Partial<PhoneSettings> = {
    ...(language && { language }),
    ...(country && { country }),
    ...(width && { width: Number(width) }),
    ...(font && { fontScale: Number(font) }),
    ...(dark && { darkMode: true }),
    ...(ios && { system: 'ios' }),
    ...(mainland && { mainland: true }),
  };
  const [name, params] = positionals;
  return { options: values, name, params: params ? JSON.parse(params) : undefined, phone };
}

type Values = ReturnType<typeof parseArgs<{ options: typeof common }>>['values'];

export const places = Object.keys(hostModules).flatMap(placesIn);

/** Two modules may have a screen of the same name: then the module stands before it, as in "share/EnterAccount". */
export function placeCalled(name: string): Place {
  const [place, other] = places.filter((each) => [each.name, `${each.module}/${each.name}`].includes(name));
  if (!place) throw new Error(`There is no entry "${name}", and standin/ways.ts names no such place`);
  if (other) throw new Error(`Say which: ${place.module}/${name} or ${other.module}/${name}`);
  return place;
}

/** Leads to a place, and on by what is pressed there. */
export function roadBy(place: Place, press: string[] = []): Road {
  const road = roadTo(place, places);
  if (!press.length) return road;
  const way = { from: place.name, press };
  return [...road, { ...place, name: press.join(', '), route: undefined, ways: [...place.ways, way] }];
}
