import type { Box, NativeView } from '../../standin/headless/surface';
import { clips, isScroller, type Scrolled, touchScreen } from '../../standin/headless/touch';
import { type PhoneSettings, screenHeight } from '../../standin/phoneSettings';
import { boxesOf, canBePressed, inReach, isDialog, isHidden, isVeil, nameOf } from './views';

type System = PhoneSettings['system'];

const takesTouches = (view: NativeView) => canBePressed(view) || /TextInput|WebView|Map/.test(view.name);

/** One that is closing is hidden already. */
const frontDialog = (boxes: Box[]) => boxesOf(boxes, (view) => isDialog(view) && !isHidden(view)).at(-1);

/** What is there to be pressed: in a dialog, if there is one. */
export function offered(boxes: Box[]): Box[] {
  const dialog = frontDialog(boxes);
  return buttonsIn(dialog ? [dialog] : boxes);
}

const buttonsIn = (boxes: Box[]): Box[] =>
  inReach(boxes).flatMap((box) => {
    const { opacity, pointerEvents, accessible } = box.view.props;
    if (opacity === 0 || pointerEvents === 'none') return [];
    const isOffered = canBePressed(box.view) && accessible !== false && box.width > 1 && box.height > 1;
    return [...(isOffered ? [box] : []), ...buttonsIn(box.children)];
  });

/** Puts a finger on the middle of what is there of a view, and tells what takes the touch. */
export function touch(boxes: Box[], box: Box, system: System) {
  const { around } = touchScreen(boxes, system);
  const parents = around(box.view);
  const screen = touchScreen(boxes, system, scrolledTo(box, parents));
  const point = screen.seen(box, middleOf(partOf(box, parents)));
  const path = screen.at(point).map(({ view }) => view);
  const taker = path.find(takesTouches);
  const cover = path.some(isVeil) ? 'the busy veil' : nameOf(taker ?? path[0] ?? box.view);
  return {
    point,
    isReached: taker === box.view,
    /** What lies there instead. */
    cover: `${cover} at ${Math.round(point.x)}, ${Math.round(point.y)}`,
  };
}

type Area = Pick<Box, 'x' | 'y' | 'width' | 'height'>;

const middleOf = ({ x, y, width, height }: Area) => ({ x: x + width / 2, y: y + height / 2 });

/** Scrolls as a user would to have something in the middle. */
function scrolledTo(box: Box, parents: Box[]): Scrolled {
  const scrolled: Scrolled = new Map();
  let { x, y } = middleOf(box);
  for (const parent of parents) {
    const { view, children } = parent;
    const content = children.find(({ view }) => !/Refresh/.test(view.name));
    if (!content || !isScroller(view) || view.props.scrollEnabled === false) continue;
    const middle = middleOf(parent);
    const far = (wanted: number, size: number, room: number) => Math.max(0, Math.min(wanted, size - room));
    const by =
      view.props.flexDirection === 'row'
        ? { x: far(x - middle.x, content.width, parent.width), y: 0 }
        : { x: 0, y: far(y - middle.y, content.height, parent.height) };
    scrolled.set(view, by);
    x -= by.x;
    y -= by.y;
  }
  return scrolled;
}

/** What a scrolling view cuts can be scrolled to; what another one cuts isn't there. */
function partOf(box: Box, parents: Box[]): Area {
  const scroller = parents.findIndex(({ view }) => isScroller(view));
  return parents
    .slice(0, scroller < 0 ? undefined : scroller)
    .filter(({ view }) => clips(view))
    .reduce<Area>((part, parent) => {
      const [x, y] = [Math.max(part.x, parent.x), Math.max(part.y, parent.y)];
      const [right, bottom] = [part, parent]
        .map((area) => [area.x + area.width, area.y + area.height])
        .reduce((one, other) => [Math.min(one[0], other[0]), Math.min(one[1], other[1])]);
      return { x, y, width: right - x, height: bottom - y };
    }, box);
}

/** What no finger gets to. */
export const outOfReach = (boxes: Box[], width: number, system: System): string[] =>
  offered(boxes).flatMap((box) => {
    const { point, isReached, cover } = touch(boxes, box, system);
    if (point.x < 0 || point.x > width || point.y < 0 || point.y > screenHeight)
      return [`lies off the screen: ${nameOf(box.view)}`];
    return isReached ? [] : [`can't be pressed under ${cover}: ${nameOf(box.view)}`];
  });

/** What can still be pressed though a dialog, or else a veil, lies over it. */
export function stillOpen(boxes: Box[], system: System): string[] {
  const dialog = frontDialog(boxes);
  const screen = touchScreen(boxes, system);
  const found = (dialog ? [dialog] : boxesOf(boxes, isVeil)).flatMap((cover) =>
    [0.1, 0.3, 0.5, 0.7, 0.9].flatMap((across) =>
      Array.from({ length: Math.floor(cover.height / 20) }, (_, row) => {
        const point = { x: cover.x + across * cover.width, y: cover.y + 20 * row + 10 };
        const path = screen.at(screen.seen(cover, point)).map(({ view }) => view);
        // A dialog that closes still takes touches.
        return path.includes(cover.view) || path.some(isDialog) ? undefined : path.find(takesTouches);
      }),
    ),
  );
  const cover = dialog ? 'a dialog' : 'the busy veil';
  return [...new Set(found)].flatMap((view) =>
    view ? [`can be pressed despite ${cover}: ${nameOf(view)}`] : [],
  );
}

/** The dialog in front, and what keeps everybody from answering it. */
export function question(boxes: Box[], system: System): { view?: NativeView; fault?: string } {
  const dialog = frontDialog(boxes);
  const touches = dialog ? buttonsIn([dialog]).map((box) => touch(boxes, box, system)) : [];
  if (!dialog || !touches.length) return {};
  const isStuck = touches.every(({ isReached }) => !isReached);
  return {
    view: dialog.view,
    fault: isStuck ? `can't be answered under ${touches[0].cover}: ${nameOf(dialog.view)}` : undefined,
  };
}
