/*
 * Puts a text on the clipboard through react-native's own Clipboard.
 */
import { Clipboard } from 'react-native';

export function copyText(text: string) {
  Clipboard.setString(text);
}
