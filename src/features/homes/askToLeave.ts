import { Dialog } from '../../device/components/Dialog';
import { t } from './texts';

/** Between what the user has changed and the loss of it. */
export const askToLeave = (leave: () => void, ids: { cancelId?: string; confirmId?: string } = {}) =>
  Dialog.show({
    ...ids,
    content: t('roomManager:device_manager_settings_not_save'),
    confirmText: t('roomManager:home_manage_member_exit_home_popup_exit'),
    onConfirm: leave,
  });
