/*
 * Describes a share invitation to the common AnswerScreen: how to read its state, how to send the
 * answer, and which words go with each state and refusal.
 */
import { AnswerScreen } from '../../device/messages/AnswerScreen';
import { invitedApi } from './shareApi';
import { useTexts } from './texts';

/** An owner invites the user to a device; the user accepts or declines. */
export function AnswerShare() {
  const t = useTexts();
  // Both words are used twice below, after an answer and for a state read later, so the two always
  // agree.
  const accepted = t('share:accepted');
  const declined = t('homepage_device_share_invitation_popup_declined');
  // The outcomes are listed under the cloud's numbers for the state and the refusals under its
  // error words. A new state or error needs an entry here to get words of its own.
  return (
    <AnswerScreen
      matterOf={() => ({
        getStatus: invitedApi.getInvitation,
        answer: invitedApi.answerInvitation,
        accept: {
          text: t('share:accept'),
          elementId: 'deviceShare_agreeJoin_100002',
        },
        decline: {
          text: t('device_settings_share_user_not_existdevice_share_reject'),
          elementId: 'deviceShare_rejectJoin_100003',
        },
        accepted,
        declined,
        outcomes: { 1: accepted, 2: declined, 3: t('device_share_state_invalid') },
        refusals: {
          ERR_DEVICE_SHARED_MAX_LIMIT: t('homepage_device_share_invitation_popup_users_max'),
          ERR_DEVICE_INVITATION_EXPIRED: t('share:expired'),
          ERR_DEVICE_IN_YOUR_ACCOUNT: t('homepage_device_share_invitation_popup_already_in_account'),
          ERR_USER_NOT_EXIST: t('share:userGone'),
        },
      })}
    />
  );
}
