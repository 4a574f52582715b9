import type { DeviceLook } from '../../core/ui/look';
import { Bars } from '../../device/components/Bars';
import { useLightTheme } from '../../device/themes';

export const look: DeviceLook = {
  pressWait: 800,
  pressedOpacity: 0.7,
  followsPhoneFontSize: true,
  useTheme: useLightTheme,
  dialog: { titleSize: 20, contentSize: 16, contentAlign: 'center', roundButtons: false },
  LoadingSign: Bars,
  listEndTexts: true,
  rowHeight: 70,
  mainlandShapes: true,
};
