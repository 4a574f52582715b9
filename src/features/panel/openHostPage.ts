import { tell } from '../../device/failures';
import { t } from './texts';

/** The host doesn't say why it can't. */
export const openHostPage = (opening: Promise<unknown>) => opening.catch(() => tell(t('common_refused')));
