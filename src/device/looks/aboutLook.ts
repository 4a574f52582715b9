import type { DeviceLook } from '../../core/ui/look';
import { useLightTheme } from '../themes';

/** What the other device-side modules' looks differ from. */
export const aboutLook: DeviceLook = {
  pressWait: 800,
  pressedOpacity: 0.7,
  useTheme: useLightTheme,
  dialog: { titleSize: 20, contentSize: 16, contentAlign: 'start', roundButtons: true },
  listEndTexts: true,
  rowHeight: 70,
  mainlandShapes: true,
  backTestID: 'backPress',
};
