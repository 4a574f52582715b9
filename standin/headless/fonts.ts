import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { Blob, Buffer, Face, Font, shape } from 'harfbuzzjs';

export type Weight = 'regular' | 'medium' | 'bold';

interface Loaded {
  font: Font;
  size: number;
  letters: Set<number>;
}

/** What Roboto has no letters for, Android draws in fonts like these. */
export const family = 'Roboto,Noto Naskh Arabic,Noto Sans Hebrew,Noto Sans Thai,Noto Sans CJK SC';
const loaded: Record<Weight, Loaded[]> = { regular: [], medium: [], bold: [] };
const widths = new Map<string, number>();

/** How wide a word is in a font of size 1. */
export function widthOf(word: string, weight: Weight): number {
  const key = `${weight}:${word}`;
  let width = widths.get(key);
  if (width === undefined) {
    width = 0;
    for (const [part, font] of byFont(word, weight)) width += advanceOf(part, font);
    widths.set(key, width);
  }
  return width;
}

/** How high a line is in a font of size 1, and what Android leaves free above the first and below the last one. */
export function lineOf(): { height: number; free: number } {
  const { font, size } = fontWith('x', 'regular');
  const { ascender, descender } = font.hExtents();
  const head = new DataView(font.face.referenceTable('head')!.slice().buffer);
  const [lowest, highest] = [head.getInt16(38), head.getInt16(42)];
  const height = ascender - descender;
  return { height: height / size, free: (highest - lowest - height) / size };
}

/** Letters that one font has stay together, since they may join. */
function byFont(word: string, weight: Weight) {
  const parts: [string, Loaded][] = [];
  for (const letter of word) {
    const last = parts.at(-1);
    if (last?.[1].letters.has(letter.codePointAt(0)!)) last[0] += letter;
    else parts.push([letter, fontWith(letter, weight)]);
  }
  return parts;
}

function fontWith(letter: string, weight: Weight): Loaded {
  const fonts = loaded[weight];
  // Phones write in Roboto whatever it has letters for.
  if (!fonts.length) fonts.push(load('x', weight));
  const known = fonts.find(({ letters }) => letters.has(letter.codePointAt(0)!));
  if (known) return known;
  const font = load(letter, weight);
  fonts.push(font);
  return font;
}

function load(letter: string, weight: Weight): Loaded {
  const code = letter.codePointAt(0)!;
  const pattern = `${family}:${weight}:charset=${code.toString(16)}`;
  const [name, index, file] = execFileSync('fc-match', ['-f', '%{family[0]}|%{index}|%{file}', pattern])
    .toString()
    .split('|');
  if (code < 0x80 && name !== 'Roboto') throw new Error('Phones write in Roboto: install that font');
  const face = new Face(new Blob(readFileSync(file)), Number(index) & 0xffff);
  // What no font has is drawn as a box.
  const letters = new Set(face.collectUnicodes()).add(code);
  return { font: new Font(face), size: face.upem, letters };
}

/** How far the ink of a line goes beyond its height, in a font of size 1. */
export function inkBeyond(line: string, weight: Weight, height: number) {
  // The phone's own font has its say in the height of every line.
  const inks = byFont(`x${line}`, weight).map(([part, font]) => inkOf(part, font));
  const most = (name: keyof ReturnType<typeof inkOf>) => Math.max(...inks.map((ink) => ink[name]));
  // What a line lacks is taken off at both ends alike (CustomLineHeightSpan.kt).
  const lack = (most('ascent') + most('descent') - height) / 2;
  return Math.max(most('top') - most('ascent'), most('bottom') - most('descent')) + lack;
}

function shaped(text: string, { font }: Loaded) {
  const buffer = new Buffer();
  buffer.addText(text);
  buffer.guessSegmentProperties();
  shape(font, buffer);
  return buffer;
}

const advanceOf = (text: string, font: Loaded) =>
  shaped(text, font)
    .getGlyphPositions()
    .reduce((sum, { xAdvance }) => sum + (xAdvance ?? 0), 0) / font.size;

/** How far its ink reaches above and below the line that letters stand on, and how far the font keeps room for it. */
function inkOf(text: string, loaded: Loaded) {
  const buffer = shaped(text, loaded);
  const places = buffer.getGlyphPositions();
  const inks = buffer.getGlyphInfos().flatMap(({ codepoint }, index) => {
    const ink = loaded.font.glyphExtents(codepoint);
    const y = (ink?.yBearing ?? 0) + (places[index].yOffset ?? 0);
    return ink ? [{ top: y / loaded.size, bottom: -(y + ink.height) / loaded.size }] : [];
  });
  const { ascender, descender } = loaded.font.hExtents();
  return {
    top: Math.max(0, ...inks.map(({ top }) => top)),
    bottom: Math.max(0, ...inks.map(({ bottom }) => bottom)),
    ascent: ascender / loaded.size,
    descent: -descender / loaded.size,
  };
}
