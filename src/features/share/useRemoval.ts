import { carryOut } from '../../core/screen/carryOut';
import { wasLost } from '../../core/screen/failures';
import { useTask } from '../../core/screen/useTask';
import { Dialog } from '../../device/components/Dialog';
import { tell, tellFailure } from '../../device/failures';
import type { Share } from '../../device/shares/share';
import { takeBack } from '../../device/shares/takeBack';
import type { Device } from './device';
import { shareApi } from './shareApi';
import { announceShares, findShare, saveShare } from './shareList';
import { useTexts } from './texts';

/** Takes back what somebody may do with a device, or an invitation, once the owner has confirmed it. */
export function useRemoval(device: Device, onEnd: () => unknown) {
  const t = useTexts();
  const { busy, run } = useTask();

  const remove = (share: Share) =>
    run(
      async () => {
        await carryOut(
          () => takeBack(shareApi, device, share),
          () => isGone(share),
          () => {
            const success = share.accountHash
              ? 'deviceshare_intercccount_cancel_suc'
              : 'share_deleteSuccess_component_e5db5d';
            tell(t(success));
            saveShare(share);
            announceShares(device);
          },
        );
        await onEnd();
      },
      (reason) => {
        tellFailure(reason);
        // The person may have accepted or left since the list was read, and is then removed in another way.
        if (!wasLost(reason)) return onEnd();
      },
      () => isMeant(share),
    );

  /** Whoever had access may still be invited: by an account, and then they came by a code. */
  async function isGone(share: Share) {
    const left = await findShare(device, share);
    return !left || (share.accountStatus === 'registered' && left.accountStatus === 'waiting');
  }

  const isMeant = (share: Share) => {
    const isInvited = Boolean(share.accountHash);
    return Dialog.confirmed({
      title: share.account,
      content: t(isInvited ? 'share:askToDisinvite' : 'share_deleteRegisteredUserTip_component_e5db5d'),
      cancelText: t('common_back'),
      confirmText: t(isInvited ? 'share_cancelInviting_component_e5db5d' : 'deviceshare_common_remove'),
      irreversible: true,
      cancelId: 'deviceshareTQ_cancelDeleteShareUser_101010',
      confirmId: 'deviceshareTQ_deleteShareUser_101009',
    });
  };

  return { busy, remove };
}
