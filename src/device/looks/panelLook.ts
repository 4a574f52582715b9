/*
 * Lays its values over groupLook, and so over aboutLook, too.
 */
import type { DeviceLook } from '../../core/ui/look';
import { Spinner } from '../../core/ui/Spinner';
import { useTemplateTheme } from '../themes';
import { groupLook } from './groupLook';

/**
 * RowsToCome and the undefined backTestID come from groupLook; mainlandShapes turns the true of
 * aboutLook back to false.
 */
export const panelLook: DeviceLook = {
  ...groupLook,
  useTheme: useTemplateTheme,
  dialog: { titleSize: 18, contentSize: 17, contentAlign: 'center', roundButtons: false },
  LoadingSign: Spinner,
  rowHeight: 80,
  mainlandShapes: false,
};
