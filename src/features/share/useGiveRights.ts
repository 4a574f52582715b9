/*
 * Carries out the owner's choice of rights and explains a refusal. `give` branches on the purpose
 * that the screen was opened with: it hands the rights to the host, or adds or changes a share in
 * the cloud, then updates the saved list, tells the host and leaves the screen. `explain` turns a
 * failure into an offer of a plan or a message, and goes back where staying makes no sense.
 */
import { host } from '../../core/bridge/operations';
import { carryOut } from '../../core/screen/carryOut';
import { failureOf } from '../../core/screen/failures';
import { useMoveOn } from '../../core/screen/useMoveOn';
import { tell, tellFailure } from '../../device/failures';
import type { Share } from '../../device/shares/share';
import { codes } from './codes';
import type { Device } from './device';
import { asksForPlan, offerPlan } from './planOffer';
import type { DeviceInfo } from './records';
import { useNavigation, useParams } from './routes';
import { shareApi } from './shareApi';
import { announceShares, findShare, saveInvited, saveShare } from './shareList';
import { t } from './texts';

/** What happens with the rights that the owner has chosen, by what they are for. */
export function useGiveRights(device: Device, info: DeviceInfo) {
  const navigation = useNavigation();
  const moveOn = useMoveOn();
  const sharing = useParams<'SharePermissions'>();

  // Returns a function, so each use needs a second pair of brackets to run it.
  const announce = (success: string) => () => {
    announceShares(device);
    tell(success);
  };

  /** `functionsOn` are the chosen rights. Another phone may have changed a share meanwhile, and that stays. */
  async function give(functionsOn: (share?: Share) => string) {
    const { productId, deviceId, channelId, isDeviceBluetooth } = device;
    // Called without a share, this is the bare choice; 'changeShare' calls it again with the share
    // as the cloud has it now.
    const functions = functionsOn();
    const forHost = { productId, deviceId, channelId, isDeviceBluetooth, functions };
    switch (sharing.purpose) {
      case 'showCode':
        moveOn(navigation.goBack);
        return host.shareCodePage(forHost);
      case 'addShare': {
        const { account, userId } = sharing;
        await carryOut(
          () => shareApi.addShare(device, account, functions),
          () => findShare(device, { userId }),
          () => {
            // Saved as 'waiting' because the person has yet to accept; `saveInvited` adds nobody
            // whose user id is already listed.
            saveInvited({ userId, account: account.account, accountStatus: 'waiting', functions });
            announce(t('share.invited'))();
          },
          functions,
        );
        return moveOn(() => navigation.popTo('SharedList'));
      }
      case 'changeShare': {
        // Read afresh, so that `functionsOn` builds on the current share and not on the one that
        // the screen was opened with.
        const held = await findShare(device, sharing.share);
        if (!held) throw { code: codes.noSuchUser };
        const changed = functionsOn(held);
        // Success is judged by comparing the whole text, so the order of ids counts:
        // 'realtime,configure' is not 'configure,realtime'.
        await carryOut(
          () => shareApi.changeShare(device, held, changed),
          async () => (await findShare(device, held))?.functions === changed,
          () => {
            saveShare(held, { functions: changed });
            announce(t('mobile_common_success'))();
          },
        );
        return moveOn(navigation.goBack);
      }
      default:
        return host.shareFunctionChange(forHost);
    }
  }

  /** Only a plan lets more people in; where nobody is added, the cloud's limits are no reason that helps. */
  function explain(reason: unknown) {
    const { code } = failureOf(reason);
    const addsPeople = sharing.purpose === 'addShare' || device.kind === 'smart';
    // Stands before the general message, since each of these returns ends the matter and one
    // refusal should give one answer.
    if (addsPeople && asksForPlan(code)) return offerPlan(code, device, info);
    if (addsPeople && code === codes.limitOfPlus) return tell(t('common_share_device_limit_plus'));
    // A code without an entry in `refusals` gives undefined, and `notShared` steps in.
    tellFailure(reason, t(refusals[code as keyof typeof refusals] ?? notShared));
    const isGone = sharing.purpose === 'changeShare' && code === codes.noSuchUser;
    // A missing user closes the screen only when changing a share; when adding one, the owner
    // stays and sees the message.
    if (isGone || code === codes.alreadyShared) moveOn(navigation.goBack);
  }

  return { give, explain };
}

const notShared = 'share_invitedFailTip_component_e5db5d';

const refusals = {
  [codes.alreadyShared]: 'deviceshare_interaccount_already_shared',
  [codes.alreadyInvited]: 'share:alreadyInvited',
  [codes.deviceInHome]: 'component:add_device_home_already_added_toast',
  [codes.memberOfHome]: 'component:message_personal_join_home_already_joined_toast',
  [codes.noSuchUser]: 'share:userNotExist',
} as const;
