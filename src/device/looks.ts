/*
 * Builds five looks by spreading: about is the base, share and group spread it, homes spreads
 * share, and panel spreads group. A later key wins, so a change to a base reaches the looks below
 * it that don't set that key again. The spreads run while the module loads, so a base has to stand
 * above what spreads it.
 */
import { CloudReminder } from './components/Dialog';
import type { DeviceLook } from './look';
import { useLightTheme, usePhoneTheme, useTemplateTheme } from './themes';

const aboutLook: DeviceLook = {
  pressWait: 800,
  pressedOpacity: 0.7,
  useTheme: useLightTheme,
  dialog: { titleSize: 20, contentSize: 16, contentAlign: 'start', roundButtons: true },
  loadingScreen: 'veil',
  listEndTexts: true,
  rowHeight: 70,
  backTestID: 'backPress',
};

/**
 * The outer spread is shallow: without the inner one, dialog would lose its sizes and round
 * buttons.
 */
const shareLook: DeviceLook = {
  ...aboutLook,
  pressWait: 300,
  useTheme: usePhoneTheme,
  Reminder: CloudReminder,
  oneDialog: true,
  dialog: { ...aboutLook.dialog, contentAlign: 'center' },
  listEndTexts: false,
  backTestID: 'goBackButton',
};

const homesLook: DeviceLook = {
  ...shareLook,
  backTestID: 'navigate_left',
};

/**
 * An explicit undefined still overrides, so 'backPress' doesn't come through from about.
 */
const groupLook: DeviceLook = {
  ...aboutLook,
  followsPhoneFontSize: true,
  dialog: { ...aboutLook.dialog, contentAlign: 'center', roundButtons: false },
  loadingScreen: 'bars',
  listPlaceholders: true,
  backTestID: undefined,
};

/**
 * States its dialog whole, so nothing of group's dialog stays. The font size flag, the
 * placeholders and the undefined backTestID do.
 */
const panelLook: DeviceLook = {
  ...groupLook,
  useTheme: useTemplateTheme,
  dialog: { titleSize: 18, contentSize: 17, contentAlign: 'center', roundButtons: false },
  loadingScreen: 'spinner',
  rowHeight: 80,
};

/** The looks of the device-side modules, by the name of their folder. */
export const deviceLooks = {
  about: aboutLook,
  share: shareLook,
  homes: homesLook,
  group: groupLook,
  panel: panelLook,
};
