import { failureOf, wasShown } from '../core/screen/failures';
import { Toast } from './components/Toast';
import { t } from './texts';

/** What went wrong, in words. */
export function whyFailed(reason: unknown) {
  const { code, desc } = failureOf(reason);
  return code ? desc || t('common_refused') : t('component:network_error');
}

/** `own` are the words of a screen that knows more than the failure tells. */
export function tellFailure(reason: unknown, own = whyFailed(reason)) {
  if (!wasShown(reason)) tell(own);
}

/** What fails together is told once. */
export function tell(text: string) {
  Toast.remove();
  Toast.info(text);
}
