import { failureOf, wasShown } from '../core/screen/failures';
import { Toast } from './components/Toast';
import { t } from './texts';

/** What went wrong, in words; nothing where the user has read them already. */
export function whyFailed(reason: unknown) {
  if (wasShown(reason)) return '';
  const { code, desc } = failureOf(reason);
  return code ? desc || t('common_refused') : t('component:network_error');
}

/** `own` are the words of a screen that knows more than the failure tells. */
export function tellFailure(reason: unknown, own?: string) {
  const text = whyFailed(reason);
  if (text) tell(own || text);
}

/** What fails together is told once. */
export function tell(text: string) {
  Toast.remove();
  Toast.info(text);
}
