import { Toast } from '../../service/components/Toast';
import { t } from '../../service/texts';

/** For what the host could not open. */
export const tellFailure = () => Toast.info(t('error.operateFail'));
