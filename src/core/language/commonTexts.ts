import type { en } from '../../texts/common/en';
import { textsOf } from './texts';

/** The texts that every module has. */
export const { t, useTexts } = textsOf<typeof en>();

export const percentText = (number: number) => t('common_percent', { number });

/** Several names in a row. */
export const listText = (names: string[]) =>
  names.reduce((one, other) => (one ? t('common_joined', { one, other }) : other), '');
