import { isOffline, wasShown } from '../core/screen/failures';
import { toast } from '../core/ui/toast';
import { t } from './texts';

/** What went wrong, in words. Those that come with a refusal are for the makers of the app. */
export const whyFailed = (reason: unknown) => t(isOffline(reason) ? 'error.offline' : 'error.operateFail');

/** `own` are the words of a screen that knows more than the failure tells. */
export function tellFailure(reason: unknown, own = whyFailed(reason)) {
  if (!wasShown(reason)) toast.info(own);
}
