/*
 * Combines a fixed light theme with the sizes, loading sign and header of one look. The theme is a
 * constant of the module, so useTheme hands out the same object on every render.
 */
import type { DeviceLook } from '../../core/ui/look';
import { Spinner } from '../../core/ui/Spinner';
import { light, type Theme } from '../../core/ui/theme';

/**
 * The light theme is spread first so that the three values after it win.
 */
const theme: Theme = { ...light, text: '#333333', subText: '#666666', buttonRadius: 22 };

/** How a module looks that is made for the mainland alone. */
export const mainlandLook: DeviceLook = {
  useTheme: () => theme,
  dialog: { titleSize: 16, contentSize: 13 },
  LoadingSign: Spinner,
  listEndTexts: true,
  rowHeight: 80,
  buttonHeights: { large: 40, medium: 35, small: 30, tiny: 22 },
  buttonGradient: ['#f18d00', '#ffc466'],
  whiteHeader: true,
};
