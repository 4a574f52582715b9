import type { DeviceLook } from '../../core/ui/look';
import { CloudReminder } from '../../device/components/Dialog';
import { usePhoneTheme } from '../../device/themes';
import { pictureAddress } from './pictures';

export const look: DeviceLook = {
  pressWait: 300,
  useTheme: usePhoneTheme,
  pictureAddress,
  Reminder: CloudReminder,
  oneDialog: true,
  dialog: { buttonId: 'base_mask_3ecc2d' },
  backTestID: 'goBackButton',
};
