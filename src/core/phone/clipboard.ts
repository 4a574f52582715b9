import { NativeModules } from 'react-native';

/** React Native still brings this module, though it no longer offers it. */
export function copyText(text: string) {
  NativeModules.Clipboard.setString(text);
}
