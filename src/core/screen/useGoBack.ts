import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { leaveModule } from './useUnsaved';

/** One screen back; from the module's only screen, back to the host. */
export function useGoBack() {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  return () => {
    if (navigation?.canGoBack()) navigation.goBack();
    else leaveModule(route?.key);
  };
}
