import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { record } from '../shell/record';

/** One screen back; from the module's only screen, back to the host. */
export function useGoBack() {
  const navigation = useContext(NavigationContext);
  return () => {
    if (navigation?.canGoBack()) navigation.goBack();
    else
      record()
        .leave()
        .catch(() => undefined);
  };
}
