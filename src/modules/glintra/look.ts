import type { ServiceLook } from '../../core/ui/look';
import { colors } from '../../service/colors';
import { usualButtons } from '../../service/look';
import { pictureAddress } from './pictures';

const paleTheme = '#ffd59b';
const paleError = '#ffb3b3';

export const look: ServiceLook = {
  pressWait: 800,
  pressedOpacity: 0.8,
  pictureAddress,
  buttons: {
    ...usualButtons,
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
