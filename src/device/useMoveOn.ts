import { useNavigation } from '@react-navigation/native';
import { createStore } from 'zustand/vanilla';

/** Counts what was done for a screen that the user had left by then: the screen in front has asked too early. */
export const doneLate = createStore(() => 0);

/** Leaves a screen whose work is done. Who has gone elsewhere meanwhile stays there, and sees there what has changed. */
export function useMoveOn() {
  const navigation = useNavigation();
  return (move: () => void) => {
    if (navigation.isFocused()) move();
    else doneLate.setState((count) => count + 1, true);
  };
}
