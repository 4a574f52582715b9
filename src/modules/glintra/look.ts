import type { ServiceLook } from '../../core/ui/look';
import { glintraPictures } from '../../pictures/glintra';
import { colors } from '../../service/colors';
import { picturesIn } from '../../service/pictures';

const paleTheme = '#ffd59b';
const paleError = '#ffb3b3';

export const look: ServiceLook = {
  pressedOpacity: 0.8,
  pictureAddress: picturesIn('3b691f10a2d04000a14bb3dfd8d83c09_20230816', glintraPictures),
  buttons: {
    primary: { fill: colors.theme, label: colors.white, disabled: { fill: paleTheme } },
    default: {
      border: colors.buttonDefault,
      label: colors.subText,
      disabled: { border: '#d9d9d94d', label: colors.buttonDefault },
    },
    ghost: {
      border: colors.theme,
      label: colors.theme,
      disabled: { border: paleTheme, label: paleTheme },
    },
    error: { fill: colors.error, label: colors.white, disabled: { fill: paleError } },
    errorGhost: {
      border: colors.error,
      label: colors.error,
      disabled: { border: paleError, label: paleError },
    },
  },
  popupCloseId: 'vas_popup_close_21d202',
};
