import { host } from '../../core/bridge/operations';
import { toast } from '../../core/ui/toast';
import { Dialog } from '../../device/components/Dialog';
import { tellFailure } from '../../device/failures';
import type { Upgrade } from './aboutApi';
import { t } from './texts';

/** Leads to the app store when there is a newer version, and says so when there is none. */
export function offerUpdate({ upgradeStatus, updateInfo }: Upgrade) {
  if (upgradeStatus !== 'commonUpgrade' && upgradeStatus !== 'forceUpgrade') {
    toast.info(t('about:aboutListStr10'));
    return;
  }
  Dialog.show({
    title: t('about:aboutListStr11'),
    content: updateInfo,
    confirmText: t('about:aboutListStr0'),
    onConfirm: () => host.goAppStore({ type: 'appDetail' }).catch(tellFailure),
  });
}
