import { inkBeyond } from '../../standin/headless/fonts';
import { isField, type TextBox } from '../../standin/headless/layout';
import type { NativeView } from '../../standin/headless/surface';
import { type Look, type TextFit, weightOf } from '../../standin/headless/textFit';
import { clips, isScroller } from '../../standin/headless/touch';
import type { PhoneSettings } from '../../standin/phoneSettings';
import type { Reader } from '../walkTexts';
import { nameOf, shown, wordsOf } from './views';

interface Area {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** What lies around a view. */
interface Around {
  clip: Area;
  direction: unknown;
  /** The way in which the user can move it. */
  scrolls?: 'across' | 'down';
}

const far = 1e6;

/** What nobody means to see or to miss on a phone. */
export function misfits(boxes: TextBox[], { width, system }: PhoneSettings, reader: Reader): string[] {
  const faults = new Set<string>();
  for (const box of shown(boxes))
    look(box, { clip: { left: 0, right: width, top: -far, bottom: far }, direction: 'ltr' });
  return [...faults];

  function look(box: TextBox, around: Around) {
    const { view, text } = box;
    const { props } = view;
    if (props.opacity === 0) return;
    const has = (fault: string) => faults.add(`${fault}: ${nameOf(view)}`);
    const direction = props.direction ?? around.direction;
    if (isField(view) && direction === 'rtl' && props.textAlign === 'left')
      has('begins at the end of its line');
    else if (text && wordsOf(view).trim())
      for (const fault of textFaults(box, text, around.clip, reader.isTold(wordsOf(view).trim()))) has(fault);
    if (system === 'android' && direction === 'rtl' && hasUnlikeSides(view))
      has('has its left border at the right, and the right one at the left');
    for (const words of [text && wordsOf(view), props.accessibilityLabel, props.placeholder])
      for (const fault of reader.faultsOf(String(words ?? '').trim())) faults.add(fault);

    const isAcross = props.flexDirection === 'row';
    const scrolls = isScroller(view) ? (isAcross ? 'across' : 'down') : around.scrolls;
    const isNested = isScroller(view) && scrolls === 'down' && around.scrolls === 'down';
    if (system === 'android' && isNested && !props.nestedScrollEnabled)
      has("can't be scrolled where the page around it scrolls");
    const clip = clips(view) ? shared(around.clip, areaOf(box)) : { ...around.clip };
    if (isScroller(view))
      Object.assign(clip, isAcross ? { left: -far, right: far } : { top: -far, bottom: far });

    const children = shown(box.children);
    const holds = children.some((child) => isArea(areaOf(child), 1));
    if (isScroller(view) && holds && !isArea(areaOf(box), 1)) has('has no room for what it scrolls');
    for (const child of children) {
      if (isGround(child) && !covers(child, box))
        has(`has a ground of only ${sizeOf(child)} on its ${sizeOf(box)}`);
      look(child, { clip, direction, scrolls });
    }
    const texts = children.filter(
      ({ text, view }) => text && wordsOf(view).trim() && view.props.position !== 'absolute',
    );
    for (const [index, one] of texts.entries())
      for (const other of texts.slice(index + 1))
        if (isArea(shared(areaOf(one), areaOf(other)), 2))
          faults.add(`lie over each other: ${nameOf(one.view)} ${nameOf(other.view)}`);
  }
}

/** A name that host or cloud tell may be of any length. */
function* textFaults(box: TextBox, fit: TextFit, clip: Area, isName: boolean) {
  const { isCut, isBroken, shrunk } = fit;
  const { left, right, top, bottom } = areaOf(box);
  const over = Math.round(Math.max(clip.left - left, right - clip.right));
  if (isCut && !isName) yield 'is cut';
  if (isBroken && !isName) yield 'breaks within a word';
  // Phones know no smallest size: React Native passes `minimumFontScale` on, but measures without it.
  if (shrunk < Number(box.view.props.minimumFontScale ?? 0) - 0.02) yield 'shrinks below its smallest size';
  if (!isArea(areaOf(box), 1)) yield 'has no room';
  else if (over > 1) yield `goes ${over} past the edge`;
  else if (top < clip.top - 1 || bottom > clip.bottom + 1 || hasCutLetters(box.view, fit))
    yield 'is cut at its top or bottom';
}

/** A text draws nothing beyond its own edges. */
function hasCutLetters(view: NativeView, { lines, scale }: TextFit) {
  const { lineHeight, fontSize = 14, fontWeight } = view.props as Look;
  if (!lineHeight || lines > 1) return false;
  return inkBeyond(wordsOf(view), weightOf(fontWeight), lineHeight / fontSize) * fontSize * scale > 1;
}

const hasUnlikeSides = ({ props: { borderWidth, borderLeftWidth, borderRightWidth } }: NativeView) =>
  (borderLeftWidth ?? borderWidth) !== (borderRightWidth ?? borderWidth);

const areaOf = ({ x, y, width, height }: TextBox): Area => ({
  left: x,
  right: x + width,
  top: y,
  bottom: y + height,
});
const shared = (one: Area, other: Area): Area => ({
  left: Math.max(one.left, other.left),
  right: Math.min(one.right, other.right),
  top: Math.max(one.top, other.top),
  bottom: Math.min(one.bottom, other.bottom),
});
const isArea = ({ left, right, top, bottom }: Area, least: number) =>
  right - left > least && bottom - top > least;
const sizeOf = ({ width, height }: TextBox) => `${Math.round(width)} × ${Math.round(height)}`;

/** Whether it is meant to fill its parent. */
function isGround({ view: { props } }: TextBox) {
  const { position, left = props.start, right = props.end, top, bottom } = props;
  return position === 'absolute' && [left, right, top, bottom].every((inset) => inset === 0);
}

function covers({ width, height }: TextBox, parent: TextBox) {
  const borders = 2 * Number(parent.view.props.borderWidth ?? 0) + 1;
  return width >= parent.width - borders && height >= parent.height - borders;
}
