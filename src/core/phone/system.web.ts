import { NativeModules } from 'react-native';

/** The system that the stand-in host plays. */
export function isAndroid() {
  return NativeModules.PlatformConstants?.system === 'android';
}
