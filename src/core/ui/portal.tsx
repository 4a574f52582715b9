import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { createStore } from 'zustand/vanilla';

export interface Layer {
  key: number;
  element: ReactNode;
  /** What the back key does. It makes the layer a modal, which takes every press and what a screen reader says. */
  onBack?: () => void;
}

/** What lies over the module's screens, the newest on top. It waits here until there is something to lie over. */
export const layers = createStore<readonly Layer[]>(() => []);

/** The modal that lies over everything else, if there is any. */
export const frontOf = (shown: readonly Layer[]) => shown.findLast(({ onBack }) => onBack);

/** Whether a modal is the one in front, which alone can be reached. */
export const Front = createContext(true);

/** A browser's keyboard and Android's screen reader pass over what lies under a modal. An iPhone's does so by itself. */
export const outOfReach = (covered: boolean): object => ({
  inert: covered,
  importantForAccessibility: covered ? 'no-hide-descendants' : 'auto',
});

let lastKey = 0;

export const portal = {
  add(element: ReactNode): number {
    const key = ++lastKey;
    portal.set({ key, element });
    return key;
  },
  set(layer: Layer) {
    layers.setState((shown) => {
      if (!shown.some(({ key }) => key === layer.key)) return [...shown, layer];
      return shown.map((old) => (old.key === layer.key ? layer : old));
    }, true);
  },
  remove(key: number) {
    layers.setState((shown) => shown.filter((layer) => layer.key !== key), true);
  },
};

/** Draws its children over every screen, though they belong to the screen that it stands in. */
export function Portal({ onBack, children }: Pick<Layer, 'onBack'> & { children: ReactNode }) {
  const [key] = useState(() => ++lastKey);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);

  useLayoutEffect(() => {
    const element = (
      <NavigationContext.Provider value={navigation}>
        <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
      </NavigationContext.Provider>
    );
    portal.set({ key, element, onBack });
  });
  useLayoutEffect(() => () => portal.remove(key), [key]);

  return null;
}
