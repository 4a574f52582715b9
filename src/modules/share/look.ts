import type { DeviceLook } from '../../core/ui/look';
import { CloudReminder } from '../../device/components/Dialog';
import { picturesIn } from '../../device/pictures';
import { usePhoneTheme } from '../../device/themes';
import { sharePictures } from '../../pictures/share';

export const look: DeviceLook = {
  pressWait: 300,
  useTheme: usePhoneTheme,
  pictureAddress: picturesIn('3e9286c23d3448d1a44cc4a6715181b2_20220616', sharePictures),
  Reminder: CloudReminder,
  oneDialog: true,
  dialog: { buttonId: 'base_mask_3ecc2d' },
  backTestID: 'goBackButton',
};
