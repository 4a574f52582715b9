import { toast } from '../../core/ui/toast';
import { t } from '../../service/texts';

/** For what the host could not open. */
export const tellNotOpened = () => toast.info(t('error.operateFail'));
