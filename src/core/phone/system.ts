import { Platform } from 'react-native';

/** The system of the phone that the host app runs on. */
export function isAndroid() {
  return Platform.OS === 'android';
}
