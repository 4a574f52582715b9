import type { DeviceLook } from '../../core/ui/look';
import { useLightTheme } from '../../device/themes';
import { pictureAddress } from './pictures';

export const look: DeviceLook = {
  pressWait: 800,
  pressedOpacity: 0.7,
  useTheme: useLightTheme,
  pictureAddress,
  dialog: {
    titleSize: 20,
    contentSize: 16,
    contentAlign: 'start',
    roundButtons: true,
    buttonId: 'base_mask_3ecc2d',
  },
  listEndTexts: true,
  rowHeight: 70,
  mainlandShapes: true,
  backTestID: 'backPress',
};
