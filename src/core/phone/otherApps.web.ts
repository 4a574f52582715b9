import { Linking, NativeModules } from 'react-native';

/** `canOpenURL` says yes to every link in a browser, so the phone that it plays names the app that it lacks. */
export const otherApps = {
  canOpen: async (link: string) => NativeModules.PlatformConstants?.lacksApp !== link,
  open: (link: string) => Linking.openURL(link),
};
