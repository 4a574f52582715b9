import { createContext, type ReactNode, useContext, useState } from 'react';
import { View } from 'react-native';
import { type Scroller, ScrollerContext } from '../../../core/ui/scroller';

/** What a guide to a camera's page can explain. */
export type GuidePart = 'settings' | 'plan' | 'data' | 'detection' | 'inspection' | 'recordings' | 'more';

interface Target {
  view: View;
  /** What the view scrolls with, if it does. */
  scroller?: Scroller;
}

const Targets = createContext<Map<GuidePart, Target>>(new Map());

/** What there is on the page that the guide explains. */
export const useTargets = () => useContext(Targets);

/** A page that a guide can explain. */
export function GuidedPage({ children }: { children: ReactNode }) {
  const [targets] = useState(() => new Map<GuidePart, Target>());
  return <Targets.Provider value={targets}>{children}</Targets.Provider>;
}

/** A part of the page that a step of the guide is about. */
export function GuideTarget({ part, children }: { part: GuidePart; children: ReactNode }) {
  const targets = useTargets();
  const scroller = useContext(ScrollerContext);
  return (
    <View
      ref={(view) => {
        if (view) targets.set(part, { view, scroller });
        else targets.delete(part);
      }}
      // Android would leave out a view that draws nothing, and then can't measure it.
      collapsable={false}
    >
      {children}
    </View>
  );
}

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Brings a target into sight and tells where it stands in the module; nothing where the phone does not say so in time. */
export async function findTarget({ view, scroller }: Target) {
  scroller?.show(view);
  await new Promise((resolve) => setTimeout(resolve, 60));
  return new Promise<Frame | undefined>((resolve) => {
    setTimeout(resolve, 300);
    view.measure((_left, _top, width, height, x, y) => resolve({ x, y, width, height }));
  });
}
