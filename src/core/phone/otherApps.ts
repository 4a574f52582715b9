import { Linking } from 'react-native';

/** The other apps on the phone, by the links that they answer to. */
export const otherApps = {
  canOpen: (link: string): Promise<boolean> => Linking.canOpenURL(link),
  open: (link: string): Promise<unknown> => Linking.openURL(link),
};
