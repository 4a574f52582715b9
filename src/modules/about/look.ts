import type { DeviceLook } from '../../core/ui/look';
import { useLightTheme } from '../../device/themes';
import { pictureAddress } from './pictures';

export const look: DeviceLook = {
  useTheme: useLightTheme,
  pictureAddress,
  dialog: { contentAlign: 'start', buttonId: 'base_mask_3ecc2d' },
  listEndTexts: true,
  backTestID: 'backPress',
};
