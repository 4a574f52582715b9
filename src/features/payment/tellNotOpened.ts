import { Toast } from '../../service/components/Toast';
import { t } from '../../service/texts';

/** For what the host could not open. */
export const tellNotOpened = () => Toast.info(t('error.operateFail'));
