import { record, type ServiceRecord } from '../core/shell/record';
import type { ServiceLook } from '../core/ui/look';
import { colors } from './colors';

export const serviceLook = () => record<ServiceRecord>().look;

/** How buttons are drawn unless a module draws them otherwise. */
export const usualButtons: ServiceLook['buttons'] = {
  primary: { fill: colors.theme, label: colors.white, disabled: { fill: colors.buttonDisabled } },
  default: {
    border: colors.buttonDefault,
    label: colors.subText,
    disabled: { fill: colors.defaultBorder },
  },
  ghost: {
    border: colors.theme,
    label: colors.theme,
    disabled: { border: colors.buttonDisabled, label: colors.buttonDisabled },
  },
  error: { fill: colors.error, label: colors.white },
  errorGhost: { border: colors.red, label: colors.red },
  text: { label: colors.theme },
  transparent: { label: colors.subText },
};
