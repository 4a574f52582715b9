import { Toast } from '../../device/components/Toast';
import { t } from './texts';

/** Whatever did not open or load, the user can only try again. */
export const tellFailure = () => Toast.info(t('component:network_error'));
