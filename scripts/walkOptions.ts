import { resolve } from 'node:path';
import { type ParseArgsConfig, parseArgs } from 'node:util';
import { languageOf } from '../src/core/language/languages';
import { kitTexts } from '../src/texts/kit/languages';
import { hostModules } from '../standin/entries';
import { madeUp } from '../standin/madeUpLanguage';
import type { PhoneSettings } from '../standin/phoneSettings';
import { type Place, placesIn, roadsTo, roadTo } from '../standin/ways';
import type { Trip } from './walkRoad';

export const usage = `
  --picture FILE     where to (dist/${process.argv[2]}/PLACE.png)
  --pictures FOLDER  saves one of every screen, where no place is named
  --press TEXT       presses what bears this text, or that of this key, before the picture; may be given several times
  --language ar  --country TH  --width 320  --font 1.3  --dark  --ios  --mainland
  --language en-XA   English in brackets and 40 % longer`;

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

type Values = ReturnType<typeof parseArgs<{ options: typeof common }>>['values'];
type Phone = Partial<PhoneSettings>;

/** What the user wants of a walk: which place, if only one, and on which phone. */
export function readOptions<Own extends NonNullable<ParseArgsConfig['options']>>(own: Own) {
  const { values, positionals } = parseArgs({
    args: process.argv.slice(3),
    allowPositionals: true,
    options: { ...common, ...own },
  });
  const [name, params] = positionals;
  const { picture, pictures, press } = values as Values;
  const place = name ? placeCalled(name) : undefined;

  return {
    options: values,
    place,
    phone: phoneOf(values as Values),
    /** Whether the first screen of a module is all that is wanted. */
    staysAtEntry: place?.ways.length === 0 && !press,

    /** The same, one at a time, with all that can go wrong there. */
    failuresOn: (phones: Phone[]): Trip[] =>
      phones.flatMap((phone) =>
        (place ? [place] : places).map((one) => ({ road: [one], phone, pictures: [], fails: true })),
      ),

    /** The place that was named, or all of them on each of these phones. */
    tripsOn(phones: Phone[]): Trip[] {
      if (place) {
        const road = roadTo(place, places);
        if (press) road.push(behind(place, press));
        const file = resolve(picture ?? `dist/${process.argv[2]}/${place.name}.png`);
        const files = road.map((_, index) => (index === road.length - 1 ? file : undefined));
        return [{ road, phone: phones[0], params: params && JSON.parse(params), pictures: files }];
      }
      return phones.flatMap((phone) => {
        const on = phones.length > 1 ? `${phone.language ?? phone.system}/` : '';
        const fileOf = ({ module, name }: Place) => pictures && resolve(pictures, on, module, `${name}.png`);
        return roadsTo(places).map((road) => ({ on, road, phone, pictures: road.map(fileOf) }));
      });
    },
  };
}

const places = Object.keys(hostModules).flatMap(placesIn);

/** Two modules may have a screen of the same name: then the module stands before it, as in "share/EnterAccount". */
function placeCalled(name: string) {
  const [place, other] = places.filter((each) => [each.name, `${each.module}/${each.name}`].includes(name));
  if (!place) throw new Error(`There is no entry "${name}", and standin/ways.ts names no such place`);
  if (other) throw new Error(`Say which: ${place.module}/${name} or ${other.module}/${name}`);
  return place;
}

/** Where some presses lead from a place. */
const behind = (place: Place, press: string[]): Place => ({
  ...place,
  name: press.join(', '),
  route: undefined,
  ways: [...place.ways, { from: place.name, press }],
});

const phoneOf = ({ language, country, width, font, dark, ios, mainland }: Values): Phone => ({
  ...(language && { language: known(language) }),
  ...(country && { country }),
  ...(width && { width: Number(width) }),
  ...(font && { fontScale: Number(font) }),
  ...(dark && { darkMode: true }),
  ...(ios && { system: 'ios' }),
  ...(mainland && { mainland: true }),
});

function known(language: string) {
  const isSpoken = languageOf(language.replace('-', '_')) in kitTexts;
  if (isSpoken || language === madeUp || (language === 'all' && process.argv[2] === 'phone')) return language;
  throw new Error(`The modules don't speak "${language}", but ${Object.keys(kitTexts).join(', ')}`);
}
