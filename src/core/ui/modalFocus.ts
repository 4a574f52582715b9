import { createContext, type Ref, useCallback, useRef, useState } from 'react';
import { AccessibilityInfo, type GestureResponderEvent, Platform, type Text, type View } from 'react-native';

type Spoken = GestureResponderEvent['currentTarget'];

let pressed: Spoken | undefined;

/** What has just been pressed may open something, and is looked for when that closes. */
export function notePressed({ currentTarget }: GestureResponderEvent) {
  pressed = currentTarget;
}

/** The title of the modal around it, which is read first. */
export const ModalTitle = createContext<Ref<Text>>(null);

/** A screen reader goes to the title of what has opened, or else to its beginning, and back to what was pressed for it. */
export function useModalFocus() {
  const [opener] = useState(() => pressed);
  const title = useRef<Text>(null);
  const card = useRef<View>(null);
  return {
    card,
    /** The first of several. */
    title: useCallback((heading: Text | null) => {
      title.current ??= heading;
    }, []),
    follow(isOpen: boolean) {
      const next = isOpen ? (title.current ?? card.current) : opener;
      try {
        if (next) goTo(next);
      } catch {
        // Android has no place for what has gone from the screen meanwhile.
      }
    },
  };
}

const goTo = (element: Spoken) =>
  Platform.OS === 'web' ? element.focus() : AccessibilityInfo.sendAccessibilityEvent(element, 'focus');
