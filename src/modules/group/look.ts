import type { DeviceLook } from '../../core/ui/look';
import { Bars } from '../../device/components/Bars';
import { useLightTheme } from '../../device/themes';

export const look: DeviceLook = {
  followsPhoneFontSize: true,
  useTheme: useLightTheme,
  dialog: { plainButtons: true },
  LoadingSign: Bars,
  listEndTexts: true,
};
