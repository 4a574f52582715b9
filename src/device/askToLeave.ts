import { Dialog } from './components/Dialog';
import { t } from './texts';

/** Between what the user has changed and the loss of it. */
export const askToLeave = (leave: () => void, ids: { cancelId?: string; confirmId?: string } = {}) =>
  Dialog.show({
    ...ids,
    content: t('common:unsaved'),
    confirmText: t('common:exit'),
    onConfirm: leave,
  });
