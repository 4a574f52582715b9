import { t } from '../../../service/texts';

/** How much the recordings take: "1.62 GB". */
export const storageText = (bytes: number | string = 0) =>
  t('storage.gigabytes', { size: Number(bytes) ? (Number(bytes) / 1024 ** 3).toFixed(2) : 0 });
