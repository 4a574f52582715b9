/*
 * Lays its values over aboutLook; homesLook spreads the result, so changes here reach it, too.
 */
import type { DeviceLook } from '../../core/ui/look';
import { CloudReminder } from '../components/Dialog';
import { usePhoneTheme } from '../themes';
import { aboutLook } from './aboutLook';

/**
 * dialog is spread by itself, as a bare contentAlign would drop its other three fields.
 */
export const shareLook: DeviceLook = {
  ...aboutLook,
  pressWait: 300,
  useTheme: usePhoneTheme,
  Reminder: CloudReminder,
  oneDialog: true,
  dialog: { ...aboutLook.dialog, contentAlign: 'center' },
  listEndTexts: false,
  backTestID: 'goBackButton',
};
