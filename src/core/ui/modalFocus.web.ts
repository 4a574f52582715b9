import { createContext, type Ref, useEffect, useRef, useState } from 'react';
import type { Text, View } from 'react-native';

/** A browser knows it by itself. */
export const notePressed = (_event: object) => undefined;
export const ModalTitle = createContext<Ref<Text>>(null);

/** What opened a modal loses the focus to it, and gets it back when the modal has gone. */
export function useModalFocus() {
  const [opener] = useState(() => document.activeElement as HTMLElement | null);
  useEffect(
    () => () => {
      if (document.activeElement === document.body) opener?.focus();
    },
    [opener],
  );
  return {
    card: useRef<View>(null),
    title: useRef<Text>(null),
    follow: (_isOpen: boolean) => undefined,
  };
}
