import { failureOf, isOffline, wasLost, wasShown } from '../core/screen/failures';
import { toast } from '../core/ui/toast';
import { t } from './texts';

/** What went wrong, in words. */
export function whyFailed(reason: unknown) {
  return isOffline(reason) ? t('component:network_error') : failureOf(reason).desc || t('common_refused');
}

/**
 * `own` are the words of a screen that knows more than a refusal tells. Without an answer nobody knows whether anything
 * failed, and only that is said.
 */
export function tellFailure(reason: unknown, own?: string) {
  if (!wasShown(reason)) tell((!wasLost(reason) && own) || whyFailed(reason));
}

/** What fails together is told once. */
export function tell(text: string) {
  toast.removeAll();
  toast.info(text);
}
