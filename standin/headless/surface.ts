/** A native view as React Native asks the phone for it. */
export interface NativeView {
  name: string;
  props: Record<string, unknown>;
  children: NativeView[];
  /** React's handle, by which the phone sends events to the view. */
  instance: unknown;
}

type SendEvent = (instance: unknown, event: string, payload: object) => void;

const layout = { x: 0, y: 0, width: 390, height: 844 };

/** What React Native draws on: the tree of native views, kept in memory. */
export function createSurface(later: (task: () => void) => void, onDraw: (views: NativeView[]) => void) {
  const measured = new WeakSet<object>();
  let views: NativeView[] = [];
  let send: SendEvent = () => undefined;

  /** Every view is as large as the screen, which is enough for what waits for its size before it draws. */
  function tellLayout({ instance, props, children }: NativeView) {
    if (props.onLayout && !measured.has(instance as object)) {
      measured.add(instance as object);
      later(() => send(instance, 'topLayout', { layout }));
    }
    children.forEach(tellLayout);
  }

  const clone = (view: NativeView, change: Partial<NativeView>) => ({ ...view, ...change });
  const merged = (view: NativeView, props: object) => ({ ...view.props, ...props });

  return {
    views: () => views,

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
        views.forEach(tellLayout);
        onDraw(views);
      },
      registerEventHandler(handler: SendEvent) {
        send = handler;
      },
      dispatchCommand: () => undefined,
      setIsJSResponder: () => undefined,
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 1 << 28,
      unstable_getCurrentEventPriority: () => 32,
    },
  };
}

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
