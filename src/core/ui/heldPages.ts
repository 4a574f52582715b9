import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { Keyboard } from 'react-native';
import { useStore } from 'zustand';
import { createStore } from 'zustand/vanilla';

/** What is being done at this moment, each with the route of the page that it was started on. */
const deeds = createStore<readonly { page?: string }[]>(() => []);

/**
 * Gives a function that keeps the page still, and returns the one that lets go of it. What is written is what the user saw
 * when they pressed, so until it is over nothing can be changed that would be lost.
 */
export function useHold() {
  const page = useContext(NavigationRouteContext)?.key;
  return () => {
    const deed = { page };
    Keyboard.dismiss();
    deeds.setState((others) => [...others, deed], true);
    return () => deeds.setState((all) => all.filter((other) => other !== deed), true);
  };
}

export function useIsHeld() {
  const page = useContext(NavigationRouteContext)?.key;
  return useStore(deeds, (all) => page !== undefined && all.some((deed) => deed.page === page));
}
