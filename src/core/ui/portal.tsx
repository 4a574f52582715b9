import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { createStore } from 'zustand/vanilla';

interface Layer {
  key: number;
  element: ReactNode;
  /** What a screen reader calls it. */
  label?: string;
  /** What the back key does. It makes the layer a modal, which takes every press and what a screen reader says. */
  onBack?: () => void;
}

/** What lies over the module's screens, the newest on top. It waits here until there is something to lie over. */
export const layers = createStore<readonly Layer[]>(() => []);

/** The modal that lies over everything else, if there is any. */
export const frontOf = (shown: readonly Layer[]) => shown.findLast(({ onBack }) => onBack);

/** A browser's keyboard and Android's screen reader pass over what lies under a modal. An iPhone's does so by itself. */
export const outOfReach = (covered: boolean): object => ({
  inert: covered,
  importantForAccessibility: covered ? 'no-hide-descendants' : 'auto',
});

let lastKey = 0;

/** The layer that was made for what is drawn, until it is taken. */
const OwnLayer = createContext<number | undefined>(undefined);

export const portal = {
  add(element: ReactNode): number {
    const key = ++lastKey;
    portal.set({ key, element: <OwnLayer.Provider value={key}>{element}</OwnLayer.Provider> });
    return key;
  },
  set(layer: Layer) {
    const shown = layers.getState();
    const isNew = !shown.some(({ key }) => key === layer.key);
    // It would open under a keyboard that is up, of which nobody tells it. A field of its own opens another.
    if (isNew) Keyboard.dismiss();
    layers.setState(
      isNew ? [...shown, layer] : shown.map((old) => (old.key === layer.key ? layer : old)),
      true,
    );
  },
  remove(key: number) {
    layers.setState((shown) => shown.filter((layer) => layer.key !== key), true);
  },
};

type PortalProps = Pick<Layer, 'label' | 'onBack'> & { children: ReactNode };

/** Draws its children over every screen, though they belong to the screen that it stands in. */
export function Portal(props: PortalProps) {
  const own = useContext(OwnLayer);
  return own === undefined ? <NewLayer {...props} /> : <TakenLayer {...props} own={own} />;
}

/** Another layer would be drawn a moment after what stands in it, and a phone would put a field's old text back meanwhile. */
function TakenLayer({ own, label, onBack, children }: PortalProps & { own: number }) {
  useLayoutEffect(() => {
    const layer = layers.getState().find(({ key }) => key === own);
    if (layer) portal.set({ ...layer, label, onBack });
  }, [own, label, onBack]);
  return <OwnLayer.Provider value={undefined}>{children}</OwnLayer.Provider>;
}

function NewLayer({ children, ...modal }: PortalProps) {
  const [key] = useState(() => ++lastKey);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);

  useLayoutEffect(() => {
    const element = (
      <NavigationContext.Provider value={navigation}>
        <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
      </NavigationContext.Provider>
    );
    portal.set({ key, element, ...modal });
  });
  useLayoutEffect(() => () => portal.remove(key), [key]);

  return null;
}
