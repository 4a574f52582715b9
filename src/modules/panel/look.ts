import type { DeviceLook } from '../../core/ui/look';
import { Spinner } from '../../core/ui/Spinner';
import { useTemplateTheme } from '../../features/panel/theme';

export const look: DeviceLook = {
  followsPhoneFontSize: true,
  useTheme: useTemplateTheme,
  dialog: { titleSize: 18, contentSize: 17, plainButtons: true },
  LoadingSign: Spinner,
  listEndTexts: true,
  rowHeight: 80,
  boldSheetTitles: true,
  sameInMainland: true,
};
