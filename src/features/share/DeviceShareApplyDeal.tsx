/*
 * Loads an invitation's message together with its state, offers two buttons while the state is
 * pending, and sends the chosen answer. The result is told first, and the state is read again
 * where the invitation is settled, so the buttons give way to what the cloud says and not to a
 * guess made here.
 */
import { useTask } from '../../core/screen/useTask';
import { tell, tellFailure } from '../../device/failures';
import { MessageAnswer } from '../../device/messages/MessageAnswer';
import { useMessage } from '../../device/messages/useMessage';
import { invitedApi } from './shareApi';
import { useTexts } from './texts';

/**
 * The state arrives as text. The numeric keys of outcomes still match it, since "1" and 1 name the
 * same key.
 */
const pending = '0';

const outcomes = {
  1: 'homepage_device_share_invitation_popup_accepted',
  2: 'homepage_device_share_invitation_popup_declined',
  3: 'device_share_state_invalid',
} as const;

const full = 'ERR_DEVICE_SHARED_MAX_LIMIT';

const refusals = {
  [full]: 'homepage_device_share_invitation_popup_users_max',
  ERR_DEVICE_INVITATION_EXPIRED: 'homepage_device_share_invitation_popup_expired',
  ERR_DEVICE_IN_YOUR_ACCOUNT: 'homepage_device_share_invitation_popup_already_in_account',
  ERR_USER_NOT_EXIST: 'deviceShare_user_noexist',
} as const;

/** An owner invites the user to a device; the user accepts or declines. */
export function DeviceShareApplyDeal() {
  const t = useTexts();
  const {
    message,
    time,
    status = '',
    refreshStatus,
    loading,
    failed,
    reason,
    reload,
  } = useMessage(async ({ inviteId = '' }) => (await invitedApi.getInvitation(inviteId))?.status);
  const { busy, run } = useTask();

  const answer = (agree: boolean) => () =>
    run(async () => {
      // A reply without errFlg counts as done, an empty reply included.
      const { errFlg } = (await invitedApi.answerInvitation(message?.inviteId ?? '', agree)) ?? {};
      // An error that is not listed gets the general network words and leaves the buttons in
      // place.
      if (!errFlg) tell(t(outcomes[agree ? 1 : 2]));
      else tell(t(refusals[errFlg as keyof typeof refusals] ?? 'component.networkError'));
      // Somebody else may still give up a place, so the user can try again.
      const isOver = !errFlg || (errFlg in refusals && errFlg !== full);
      if (isOver) await refreshStatus();
    }, tellFailure);

  // Finds nothing for a pending or missing state, so no outcome is shown then.
  const outcome = outcomes[status as unknown as keyof typeof outcomes];
  return (
    <MessageAnswer
      loading={loading || busy}
      failed={failed}
      reason={reason}
      onRetry={reload}
      message={message}
      time={time}
      outcome={outcome && t(outcome)}
      answers={
        status === pending
          ? [
              {
                text: t('homepage_device_share_invitation_popup_accept'),
                elementId: 'deviceShare_agreeJoin_100002',
                onPress: answer(true),
              },
              {
                text: t('device_settings_share_user_not_existdevice_share_reject'),
                elementId: 'deviceShare_rejectJoin_100003',
                onPress: answer(false),
              },
            ]
          : undefined
      }
    />
  );
}
