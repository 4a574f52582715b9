import { toast } from '../../core/ui/toast';
import { t } from '../texts';

/** The short form that the screens use; `toast` itself knows more kinds and lengths. */
export const Toast = {
  info: (text: string, seconds?: number) => toast.info(text, seconds || 1.5),
  loading: (text = t('common_please_wait')) => toast.loading(text),
  remove: toast.removeAll,
};
