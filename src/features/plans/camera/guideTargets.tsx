import { createContext, type ReactNode, type RefObject, useContext, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, View } from 'react-native';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** What a guide to a camera's page can explain. */
export type GuidePart = 'settings' | 'plan' | 'data' | 'detection' | 'inspection' | 'recordings' | 'more';

/** What a guide can point at on a page, and how it brings that into sight. */
export interface GuideTargets {
  views: Map<GuidePart, View>;
  scroller: RefObject<ScrollView | null>;
  scrolled: RefObject<number>;
}

const Targets = createContext<GuideTargets | undefined>(undefined);

export const GuideTargetsProvider = Targets.Provider;

/** For the guide, which stands on the page that it explains. */
export function useTargets() {
  const targets = useContext(Targets);
  if (!targets) throw new Error('No page says what there is to explain');
  return targets;
}

export function useGuideTargets() {
  const [views, scroller, scrolled] = [
    useRef(new Map<GuidePart, View>()),
    useRef<ScrollView>(null),
    useRef(0),
  ];
  const targets = useRef<GuideTargets>({ views: views.current, scroller, scrolled }).current;
  return {
    targets,
    /** For the page that scrolls. */
    scrollViewProps: {
      ref: scroller,
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        scrolled.current = nativeEvent.contentOffset.y;
      },
    },
  };
}

/** A part of the page that a step of the guide is about. */
export function GuideTarget({ part, children }: { part: GuidePart; children: ReactNode }) {
  const targets = useContext(Targets);
  return (
    <View
      ref={(view) => {
        if (view) targets?.views.set(part, view);
        else targets?.views.delete(part);
      }}
      // Android would leave out a view that draws nothing, and then can't measure it.
      collapsable={false}
    >
      {children}
    </View>
  );
}

/** Where something stands in the module; nothing where the phone does not say so in time. */
export const frameOf = (view: Pick<View, 'measure'>) =>
  new Promise<Frame | undefined>((resolve) => {
    setTimeout(resolve, 300);
    view.measure((_left, _top, width, height, x, y) => resolve({ x, y, width, height }));
  });
