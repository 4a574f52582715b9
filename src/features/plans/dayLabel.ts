import { dayOf } from '../../core/language/dates';
import { t } from '../../service/texts';

/** A day of the cloud's, "2024-03-05", as charts name it. */
export const dayLabel = (date: string) =>
  date === dayOf(new Date()) ? t('common_today') : date.slice(-5).replace('-', '/');
