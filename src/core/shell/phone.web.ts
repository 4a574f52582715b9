import { NativeModules } from 'react-native';

/** A browser plays the phone that its host names. */
export function isAndroid() {
  return NativeModules.PlatformConstants?.system === 'android';
}
