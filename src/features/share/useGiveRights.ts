import { host } from '../../core/bridge/operations';
import { useMoveOn } from '../../device/useMoveOn';
import type { Device } from './device';
import { codes, failureOf, tell } from './failures';
import { asksForPlan, offerPlan } from './planOffer';
import type { DeviceInfo } from './records';
import { useParams, useShareNavigation } from './routes';
import { shareApi } from './shareApi';
import { announceShares } from './shareList';
import { invited, t } from './texts';

/** What happens with the rights that the owner has chosen, by what they are for. */
export function useGiveRights(device: Device, info: DeviceInfo) {
  const navigation = useShareNavigation();
  const moveOn = useMoveOn();
  const sharing = useParams<'SharePermissions'>();

  return async (functions: string) => {
    const { productId, deviceId, channelId, isDeviceBluetooth } = device;
    const forHost = { productId, deviceId, channelId, isDeviceBluetooth, functions };
    // A second press may still come while the screen leaves.
    if (!navigation.isFocused()) return;
    switch (sharing.purpose) {
      case 'showCode':
        navigation.goBack();
        return host.shareCodePage(forHost);
      case 'addShare':
        return save(shareApi.addShare(device, sharing.account, functions), t(invited), () =>
          navigation.popTo('SharedList'),
        );
      case 'changeShare':
        return save(
          shareApi.changeShare(device, sharing.share, functions),
          t('mobile_common_success'),
          navigation.goBack,
        );
      default:
        return host.shareFunctionChange(forHost);
    }
  };

  async function save(answer: Promise<void>, success: string, leave: () => void) {
    try {
      await answer;
    } catch (reason) {
      return explain(failureOf(reason).code);
    }
    announceShares(device);
    tell(success);
    moveOn(leave);
  }

  /** Only a plan lets more people in; where nobody is added, the cloud's limits are no reason that helps. */
  async function explain(code?: number) {
    if (code === codes.shown) return;
    const addsPeople = sharing.purpose === 'addShare' || device.kind === 'smart';
    if (addsPeople && asksForPlan(code)) return offerPlan(code, device, info);
    if (addsPeople && code === codes.limitOfPlus) return tell(t('common_share_device_limit_plus'));
    tell(code ? t(refusals[code as keyof typeof refusals] ?? notShared) : t('share_invitederror_toast'));
    if (code === codes.alreadyShared) moveOn(navigation.goBack);
  }
}

const notShared = 'share_invitedFailTip_component_e5db5d';

const refusals = {
  [codes.alreadyShared]: 'deviceshare_interaccount_already_shared',
  [codes.alreadyInvited]: 'home_details_invite_member_already_invited_toast',
  [codes.deviceInHome]: 'add_device_home_already_added_toast',
  [codes.memberOfHome]: 'message_personal_join_home_already_joined_toast',
  [codes.noSuchUser]: 'share_userNotExist_component_e5db5d',
} as const;
