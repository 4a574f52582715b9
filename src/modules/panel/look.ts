import type { DeviceLook } from '../../core/ui/look';
import { Spinner } from '../../core/ui/Spinner';
import { useTemplateTheme } from '../../features/panel/theme';

export const look: DeviceLook = {
  pressWait: 800,
  pressedOpacity: 0.7,
  followsPhoneFontSize: true,
  useTheme: useTemplateTheme,
  dialog: { titleSize: 18, contentSize: 17, contentAlign: 'center', roundButtons: false },
  LoadingSign: Spinner,
  listEndTexts: true,
  rowHeight: 80,
  boldSheetTitles: true,
};
