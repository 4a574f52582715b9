import type { PhoneSettings } from '../phoneSettings';
import { lineOf, type Weight, widthOf } from './fonts';
import type { NativeView } from './surface';

/** How a run of text looks; what isn't said is as React Native has it. */
export interface Look {
  fontSize?: number;
  fontWeight?: string | number;
  lineHeight?: number;
  letterSpacing?: number;
}

interface Size {
  width: number;
  height: number;
}

interface Run extends Look {
  text: string;
  /** A view that stands among the words. */
  inline?: Size;
}

/** How a text fills its room. */
export interface TextFit extends Size {
  lines: number;
  /** Not all of it can be read. */
  isCut: boolean;
  /** A word goes on in the next line. */
  isBroken: boolean;
  /** How much smaller it had to become to fit. */
  shrunk: number;
  /** The size that it has in the end, compared to what its style says. */
  scale: number;
}

type SizeOf = (view: NativeView) => Size;

/** As React Native measures a text: one that goes on in a second line takes all the room there is. */
export function textFit(view: NativeView, room: number, phone: PhoneSettings, sizeOf: SizeOf): TextFit {
  const { numberOfLines, adjustsFontSizeToFit, allowFontScaling = true, includeFontPadding } = view.props;
  const isPadded = phone.system === 'android' && includeFontPadding !== false;
  const runs = runsIn(view, sizeOf);
  // A field is as high as its text, or what it says while it is empty.
  if (!runs.length)
    runs.push({ ...view.props, text: String(view.props.text || view.props.placeholder || ' ') });
  const most = Number(numberOfLines) || Number.POSITIVE_INFINITY;
  const own = allowFontScaling ? phone.fontScale : 1;
  let shrunk = 1;
  let laid = layLines(runs, room, own, isPadded);
  while (adjustsFontSizeToFit && laid.lines > most && shrunk > 0.2) {
    shrunk -= 0.02;
    laid = layLines(runs, room, shrunk * own, isPadded);
  }
  const { lines, width, height, isBroken } = laid;
  const hasWrapped = lines > 1 && !runs.some(({ text }) => text.includes('\n'));
  return {
    width: hasWrapped ? room : Math.min(width, room),
    height: lines > most ? (height / lines) * most : height,
    lines: Math.min(lines, most),
    isCut: lines > most,
    isBroken,
    shrunk,
    scale: shrunk * own,
  };
}

function runsIn({ props, children }: NativeView, sizeOf: SizeOf, around: Look = {}): Run[] {
  const look = {
    fontSize: (props.fontSize as number) ?? around.fontSize,
    fontWeight: (props.fontWeight as string) ?? around.fontWeight,
    lineHeight: (props.lineHeight as number) ?? around.lineHeight,
    letterSpacing: (props.letterSpacing as number) ?? around.letterSpacing,
  };
  return children.flatMap((child): Run[] => {
    if (child.name === 'RCTRawText') return [{ ...look, text: String(child.props.text ?? '') }];
    return /Text$/.test(child.name)
      ? runsIn(child, sizeOf, look)
      : [{ ...look, text: '\ufffc', inline: sizeOf(child) }];
  });
}

export const weightOf = (weight: Look['fontWeight']): Weight =>
  /^([6-9]00|bold)$/.test(String(weight)) ? 'bold' : String(weight) === '500' ? 'medium' : 'regular';

// A line may end after a blank or a dash, and after every letter of a script without blanks.
const dense = '\\u2e80-\\ud7ff\\uf900-\\ufaff\\uff00-\\uffef';
const unbroken = new RegExp(
  `\\n| +|[${dense}]|[^ \\n${dense}]+?(?:[-–—/](?=[^ \\n\\d])|(?=[ \\n${dense}])|$) *`,
  'g',
);
const pieces = new Map<string, string[]>();

/** What stays in one line, each with the blanks behind it. */
function piecesOf(text: string) {
  const known = pieces.get(text);
  if (known) return known;
  const found = [...text.matchAll(unbroken)].flatMap(([piece]) =>
    /[\u0e00-\u0e7f]/.test(piece) ? thaiWords(piece) : piece,
  );
  pieces.set(text, found);
  return found;
}

const thai = new Intl.Segmenter('th', { granularity: 'word' });

/** Thai has no blanks between its words: phones know them by the same dictionary. */
function thaiWords(text: string) {
  const words: string[] = [];
  for (const { segment, isWordLike } of thai.segment(text)) {
    if (isWordLike || !words.length) words.push(segment);
    else words[words.length - 1] += segment;
  }
  return words;
}

let oneLine: ReturnType<typeof lineOf> | undefined;

function layLines(runs: Run[], room: number, scale: number, isPadded: boolean) {
  oneLine ??= lineOf();
  let [x, line, width, height, lines, free] = [0, 0, 0, 0, 1, 0];
  let isBroken = false;
  const end = () => {
    height += line;
    lines++;
    x = 0;
    line = 0;
  };
  for (const { text, fontSize = 14, fontWeight, lineHeight, letterSpacing = 0, inline } of runs) {
    const size = fontSize * scale;
    const weight = weightOf(fontWeight);
    const tall = lineHeight ? lineHeight * scale : Math.max(oneLine.height * size, inline?.height ?? 0);
    const wideIs = (word: string) => widthOf(word, weight) * size + letterSpacing * word.length;
    if (isPadded && !lineHeight) free = Math.max(free, oneLine.free * size);
    for (const word of piecesOf(text)) {
      line = line || tall;
      if (word === '\n') {
        end();
        continue;
      }
      const bare = word.trimEnd();
      const wide = inline?.width ?? wideIs(bare);
      if (x > 0 && x + wide > room + 0.01) end();
      line = Math.max(line, tall);
      x += wide;
      width = Math.max(width, x);
      while (x > room + 0.5 && lines < 50) {
        const rest = x - room;
        isBroken = true;
        end();
        [x, line] = [rest, tall];
      }
      x += wideIs(' ') * (word.length - bare.length);
    }
  }
  return { width, height: height + line + free, lines, isBroken };
}
