import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useBackKey } from '../ui/useBackKey';
import { leaveModule } from './useUnsaved';

/**
 * For a module that has something to do before it is left: on its first screen the phone's back key goes the way of the
 * arrow, instead of just closing the container.
 */
export function useBackKeyLeaves() {
  const isFocused = useIsFocused();
  const { canGoBack } = useNavigation();
  const { key } = useRoute();
  useBackKey(isFocused && !canGoBack(), () => leaveModule(key));
}
