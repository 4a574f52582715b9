/*
 * Sets how the about module looks: the light theme, the addresses of its pictures, how dialogs
 * align, and ids for buttons.
 */
import type { DeviceLook } from '../../core/ui/look';
import { picturesIn } from '../../device/pictures';
import { useLightTheme } from '../../device/themes';
import { aboutPictures } from '../../pictures/about';

export const look: DeviceLook = {
  useTheme: useLightTheme,
  pictureAddress: picturesIn('809a529525be4df6acdc32fff576eef9_20221012', aboutPictures),
  dialog: { contentAlign: 'start', buttonId: 'base_mask_3ecc2d' },
  listEndTexts: true,
  backTestID: 'backPress',
};
