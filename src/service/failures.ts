import { wasLost } from '../core/screen/failures';
import { Toast } from './components/Toast';
import { t } from './texts';

/** What went wrong, in words. Those that come with a refusal are for the makers of the app. */
export const whyFailed = (reason: unknown) => t(wasLost(reason) ? 'error.offline' : 'error.operateFail');

export const tellFailure = (reason: unknown) => Toast.info(whyFailed(reason));
