import { useNavigation } from '@react-navigation/native';
import { readAgain } from './readAgain';
import { withoutQuestion } from './useUnsaved';

/** Leaves a screen whose work is done. Who has gone elsewhere meanwhile stays there, and sees there what has changed. */
export function useMoveOn() {
  const navigation = useNavigation();
  return (move: () => void) => {
    if (navigation.isFocused()) withoutQuestion(move);
    else readAgain();
  };
}
