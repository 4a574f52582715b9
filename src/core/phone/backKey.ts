import { BackHandler } from 'react-native';

/** Of several who listen to the phone's back key, only the last to begin is told. Gives what ends it. */
export function hearBackKey(onBack: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onBack();
    return true;
  });
  return () => subscription.remove();
}
