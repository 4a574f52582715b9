import { AnswerScreen, type Matter } from '../../../device/messages/AnswerScreen';
import { answersApi } from '../homesApi';
import { useTexts } from '../texts';

/** Somebody invites the user to a home, or asks to join one of theirs. */
export function AnswerJoining() {
  const t = useTexts();

  const both = {
    outcomes: { 1: t('joinFamily:agreed'), 2: t('joinFamily:rejected'), 3: t('joinFamily:invalid') },
    decline: { text: t('joinFamily:reject_button'), elementId: 'memberManagement_rejectJoin_100003' },
  };
  const full = t('joinFamily:message_personal_join_home_upper_limit_toast');
  const noHome = t('familyManagement:home_manage_join_home_not_exist_toast');

  const invitation: Matter = {
    ...both,
    getStatus: answersApi.getInvitation,
    answer: answersApi.answerInvitation,
    accept: {
      text: t('share:accept'),
      elementId: 'memberManagement_agreeJoin_100002',
    },
    accepted: t('share:accepted'),
    refusals: {
      ERR_INVITE_USER_MAX_LIMIT: full,
      ERR_JOIN_FAMILY_MAX_LIMIT: t('share:interAccountStr22'),
      ERR_FAMILY_NOT_EXIST: noHome,
      ERR_YOU_IS_FAMILY_MEMBER: t('share:homepageDeviceShareInvitationPopupAlreadyInHome'),
      ERR_FAMILY_INVITATION_EXPIRED: t('share:expired'),
      ERR_USER_NOT_EXIST: t('share:userNotExist'),
    },
    // A place may still become free, in the home or among those of the user.
    ends: [
      'ERR_FAMILY_NOT_EXIST',
      'ERR_YOU_IS_FAMILY_MEMBER',
      'ERR_FAMILY_INVITATION_EXPIRED',
      'ERR_USER_NOT_EXIST',
    ],
  };

  const request: Matter = {
    ...both,
    getStatus: answersApi.getRequest,
    answer: answersApi.answerRequest,
    accept: { text: t('joinFamily:agree_button'), elementId: 'memberManagement_agreeJoin_100002' },
    accepted: t('joinFamily:message_personal_join_home_suc_toast'),
    refusals: {
      ERR_INVITE_USER_MAX_LIMIT: full,
      ERR_FAMILY_NOT_EXIST: noHome,
      ERR_USER_IS_FAMILY_MEMBER: t('component:message_personal_join_home_already_joined_toast'),
      ERR_FAMILY_INVITE_EXPIRED: t('joinFamily:apply_invalid'),
      ERR_USER_NOT_EXIST: t('share:userGone'),
    },
  };

  return <AnswerScreen matterOf={(message) => (message?.type === 'familyInvite' ? invitation : request)} />;
}
