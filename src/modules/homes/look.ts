import type { DeviceLook } from '../../core/ui/look';
import { CloudReminder } from '../../device/components/Dialog';
import { picturesIn } from '../../device/pictures';
import { usePhoneTheme } from '../../device/themes';
import { homesPictures } from '../../pictures/homes';

export const look: DeviceLook = {
  pressWait: 300,
  useTheme: usePhoneTheme,
  pictureAddress: picturesIn('74736cc3c19a4f699b9312d4fc3ae3b0_20230712', homesPictures),
  Reminder: CloudReminder,
  oneDialog: true,
  backTestID: 'navigate_left',
};
