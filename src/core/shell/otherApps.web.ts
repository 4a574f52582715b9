import { Linking, NativeModules } from 'react-native';

/** A browser believes that it can open everything. The phone that it plays knows better. */
export const otherApps = {
  canOpen: async (link: string) => NativeModules.PlatformConstants?.lacksApp !== link,
  open: (link: string) => Linking.openURL(link),
};
