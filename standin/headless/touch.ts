import type { PhoneSettings } from '../phoneSettings';
import type { Box, NativeView } from './surface';

interface Point {
  x: number;
  y: number;
}

/** A view that the phone makes. React Native makes none for what only arranges others. */
interface Made {
  box: Box;
  order: number;
  children: Made[];
}

/** How far each scrolling view is moved. */
export type Scrolled = Map<NativeView, Point>;

export const isScroller = ({ name }: NativeView) => /ScrollView$/.test(name);
export const clips = (view: NativeView) =>
  isScroller(view) || Boolean(view.props.overflow && view.props.overflow !== 'visible');
export const isDisabled = ({ props }: NativeView) =>
  Boolean((props.accessibilityState as { disabled?: boolean })?.disabled);

function slopOf({ props: { hitSlop } }: NativeView) {
  const all = typeof hitSlop === 'number' ? hitSlop : 0;
  return { left: all, right: all, top: all, bottom: all, ...(hitSlop as object) };
}

/** What is on the screen, for fingers. */
export function touchScreen(boxes: Box[], system: PhoneSettings['system'], scrolled: Scrolled = new Map()) {
  const parents = new Map<NativeView, Box>();
  const note = (box: Box) => {
    for (const child of box.children) {
      parents.set(child.view, box);
      note(child);
    }
  };
  boxes.forEach(note);
  const root = make(boxes);

  /** As TouchTargetHelper.kt and RCTViewComponentView.mm find it. */
  function find({ box, children }: Made, onScreen: Point): Box | undefined {
    const { view } = box;
    const { pointerEvents, opacity } = view.props;
    if (pointerEvents === 'none' || (system === 'ios' && Number(opacity ?? 1) < 0.01)) return;
    const point = moved(onScreen, box, true);
    if (!point) return;
    const slop = slopOf(view);
    const isInside =
      point.x >= box.x - slop.left &&
      point.x < box.x + box.width + slop.right &&
      point.y >= box.y - slop.top &&
      point.y < box.y + box.height + slop.bottom;
    if (!isInside && clips(view)) return;
    if (pointerEvents !== 'box-only') {
      const { x, y } = scrolled.get(view) ?? { x: 0, y: 0 };
      for (const child of [...children].reverse()) {
        const found = find(child, { x: point.x + x, y: point.y + y });
        if (found) return found;
      }
    }
    // Android passes over a view that is disabled.
    if (pointerEvents === 'box-none' || (system === 'android' && isDisabled(view))) return;
    return isInside ? box : undefined;
  }

  const around = (view: NativeView): Box[] => {
    const parent = parents.get(view);
    return parent ? [parent, ...around(parent.view)] : [];
  };

  return {
    /** The view under the finger, and those that hold it, from the inside out. */
    at(point: Point): Box[] {
      for (const made of [...root].reverse()) {
        const found = find(made, point);
        if (found) return [found, ...around(found.view)];
      }
      return [];
    },
    around,
    /** Where a point of a view is seen. */
    seen: (box: Box, point: Point): Point =>
      around(box.view).reduce(
        (at, parent) => {
          const { x, y } = scrolled.get(parent.view) ?? { x: 0, y: 0 };
          return moved({ x: at.x - x, y: at.y - y }, parent, false)!;
        },
        moved(point, box, false)!,
      ),
  };
}

function make(boxes: Box[]): Made[] {
  const made = boxes.flatMap(slice);
  return made
    .map((one, at) => ({ one, at }))
    .sort((a, b) => a.one.order - b.one.order || a.at - b.at)
    .map(({ one }) => one);
}

function slice(box: Box): Made[] {
  const { view } = box;
  // What has left the navigator's stack is taken off the screen, not only covered.
  if (view.props.display === 'none' || view.props.activityState === 0) return [];
  const order = view.name === 'RCTModalHostView' ? 1e6 : Number(view.props.zIndex ?? 0);
  if (holds(view)) return [{ box, order, children: make(box.children) }];
  return [...(isMade(view) ? [{ box, order: 0, children: [] }] : []), ...box.children.flatMap(slice)];
}

/** Whether it keeps its children together, whatever their `zIndex` (ViewShadowNode.cpp). */
export function holds(view: NativeView) {
  const { name, props } = view;
  return (
    !/^RCT(View|ScrollContentView)$/.test(name) ||
    clips(view) ||
    props.collapsable === false ||
    props.pointerEvents === 'none' ||
    props.pointerEvents === 'box-only' ||
    Boolean(props.nativeID || props.accessible || props.transform || props.elevation || props.shadowColor) ||
    (props.opacity ?? 1) !== 1 ||
    props.zIndex != null ||
    Boolean(props.accessibilityViewIsModal || props.accessibilityElementsHidden) ||
    (props.importantForAccessibility ?? 'auto') !== 'auto' ||
    Object.keys(props).some((name) => /^on(Start|Move|Responder|Touch|Pointer|Click)/.test(name))
  );
}

/** Whether there is a view for it at all; a touch falls through what has none. */
function isMade({ props }: NativeView) {
  return (
    Boolean(props.backgroundColor || props.testID || props.boxShadow || props.focusable) ||
    Object.keys(props).some((name) => /^border\w*Width$/.test(name))
  );
}

/** Whether a screen reader finds nothing of what it says: a label needs a view, an announcement one that holds its words. */
export function isUnheard(view: NativeView) {
  const { role, accessibilityLabel, accessibilityLiveRegion = 'none' } = view.props;
  if (holds(view)) return false;
  // What stands in these says their label again.
  const isMissed = accessibilityLabel && !/dialog|group/.test(String(role));
  return accessibilityLiveRegion !== 'none' || Boolean(isMissed && !isMade(view));
}

/** Takes a point on the screen to where it would lie if the view weren't moved, turned or resized; or the other way. */
function moved({ x, y }: Point, box: Box, back: boolean): Point | undefined {
  const { transform } = box.view.props;
  if (!Array.isArray(transform)) return { x, y };
  const middle = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  let at = { x: x - middle.x, y: y - middle.y };
  const steps = (transform as Record<string, unknown>[]).flatMap((step) => Object.entries(step));
  for (const [kind, value] of back ? steps : steps.reverse()) {
    const share = (size: number) =>
      typeof value === 'string' ? (Number.parseFloat(value) / 100) * size : Number(value);
    const sign = back ? -1 : 1;
    if (kind === 'translateX') at.x += sign * share(box.width);
    if (kind === 'translateY') at.y += sign * share(box.height);
    if (/^scale/.test(kind)) {
      const factor = back ? 1 / Number(value) : Number(value);
      if (!Number.isFinite(factor)) return;
      at = { x: kind === 'scaleY' ? at.x : at.x * factor, y: kind === 'scaleX' ? at.y : at.y * factor };
    }
    if (/^rotateZ?$/.test(kind)) {
      const angle = sign * Number.parseFloat(String(value)) * (/deg/.test(String(value)) ? Math.PI / 180 : 1);
      const [sin, cos] = [Math.sin(angle), Math.cos(angle)];
      at = { x: at.x * cos - at.y * sin, y: at.x * sin + at.y * cos };
    }
  }
  return { x: at.x + middle.x, y: at.y + middle.y };
}
