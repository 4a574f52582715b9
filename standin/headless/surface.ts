/** A native view as React Native asks the phone for it. */
export interface NativeView {
  name: string;
  props: Record<string, unknown>;
  children: NativeView[];
  /** React's handle, by which the phone sends events to the view. */
  instance: unknown;
}

/** What a module wants a view to do. */
export type Command = (view: NativeView, name: string, values: unknown[]) => void;

type SendEvent = (instance: unknown, event: string, payload: object) => void;

/** Where a view lies on the screen, and within its parent. */
export interface Box {
  view: NativeView;
  x: number;
  y: number;
  left: number;
  top: number;
  width: number;
  height: number;
  children: Box[];
}

export type LayOut = (views: NativeView[]) => Box[];

/** Every view is as large as the screen, which is enough for what waits for its size before it draws. */
const fillScreen: LayOut = (views) =>
  views.map((view) => ({
    view,
    ...{ x: 0, y: 0, left: 0, top: 0, width: 390, height: 844 },
    children: fillScreen(view.children),
  }));

/** What React Native draws on: the tree of native views, kept in memory. */
export function createSurface(
  later: (task: () => void) => void,
  onDraw: (views: NativeView[]) => void,
  layOut = fillScreen,
  onCommand: Command = () => undefined,
) {
  let views: NativeView[] = [];
  let boxes: Box[] | undefined;
  let places = new WeakMap<object, Box>();
  let send: SendEvent = () => undefined;

  /** What was drawn last is laid out when somebody wants to know, but at the latest in the next turn. */
  function placed() {
    if (boxes) return boxes;
    const before = places;
    const moved: Box[] = [];
    const note = (box: Box) => {
      const { instance, props } = box.view;
      const old = before.get(instance as object);
      places.set(instance as object, box);
      if (props.onLayout && !(old && isAlike(old, box))) moved.push(box);
      box.children.forEach(note);
    };
    places = new WeakMap();
    boxes = layOut(views);
    boxes.forEach(note);
    // The views hear of it together, before React draws again.
    later(() => {
      for (const { view, left, top, width, height } of moved)
        send(view.instance, 'topLayout', { layout: { x: left, y: top, width, height } });
    });
    return boxes;
  }

  const clone = (view: NativeView, change: Partial<NativeView>) => ({ ...view, ...change });
  const merged = (view: NativeView, props: object) => ({ ...view.props, ...props });

  return {
    views: () => views,
    boxes: placed,
    boxOf({ instance }: NativeView) {
      placed();
      return places.get(instance as object);
    },
    /** Does what a finger or a keyboard would. */
    send: ({ instance }: NativeView, event: string, payload: object = {}) => send(instance, event, payload),

    fabricUIManager: {
      createNode: (_tag: number, name: string, _root: number, props: object | null, instance: unknown) => ({
        name,
        props: props ?? {},
        children: [],
        instance,
      }),
      cloneNodeWithNewChildren: (view: NativeView) => clone(view, { children: [] }),
      cloneNodeWithNewProps: (view: NativeView, props: object) => clone(view, { props: merged(view, props) }),
      cloneNodeWithNewChildrenAndProps: (view: NativeView, props: object) =>
        clone(view, { props: merged(view, props), children: [] }),
      appendChild: (parent: NativeView, child: NativeView) => parent.children.push(child),
      createChildSet: () => [],
      appendChildToSet: (set: NativeView[], child: NativeView) => set.push(child),
      completeRoot(_root: number, set: NativeView[]) {
        views = set;
        boxes = undefined;
        later(placed);
        onDraw(views);
      },
      registerEventHandler(handler: SendEvent) {
        send = handler;
      },
      dispatchCommand: onCommand,
      sendAccessibilityEvent: () => undefined,
      configureNextLayoutAnimation: () => undefined,
      setIsJSResponder: () => undefined,
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 1 << 28,
      unstable_getCurrentEventPriority: () => 32,
    },
  };
}

const isAlike = (one: Box, other: Box) =>
  one.left === other.left &&
  one.top === other.top &&
  one.width === other.width &&
  one.height === other.height;

/** Whether a navigator shows a screen with something on it; until then there is at most what the start draws. */
export function holdsScreen(views: NativeView[]): boolean {
  return views.some(({ name, children }) =>
    name === 'RNSScreen' ? children.some(drawsSomething) : holdsScreen(children),
  );
}

function drawsSomething({ name, props, children }: NativeView): boolean {
  if (name === 'RCTRawText') return /\S/.test(String(props.text));
  return /Image|SVG/.test(name) || children.some(drawsSomething);
}

/** Whether something on the screen says that more is to come. */
export const isBusy = (views: NativeView[]): boolean =>
  views.some(
    ({ props, children }) =>
      props.role === 'progressbar' || props.accessibilityRole === 'progressbar' || isBusy(children),
  );

export function textsOf(views: NativeView[]): string[] {
  return views.flatMap(({ name, props, children }) =>
    name === 'RCTRawText' ? [String(props.text)] : textsOf(children),
  );
}
