import type { DeviceLook } from '../../core/ui/look';
import { CloudReminder } from '../../device/components/Dialog';
import { usePhoneTheme } from '../../device/themes';
import { pictureAddress } from './pictures';

export const look: DeviceLook = {
  pressWait: 300,
  pressedOpacity: 0.7,
  useTheme: usePhoneTheme,
  pictureAddress,
  Reminder: CloudReminder,
  oneDialog: true,
  dialog: {
    titleSize: 20,
    contentSize: 16,
    contentAlign: 'center',
    roundButtons: true,
    buttonId: 'base_mask_3ecc2d',
  },
  rowHeight: 70,
  mainlandShapes: true,
  backTestID: 'goBackButton',
};
