/** Why the cloud does not invite somebody to a home. */
export const inviteRefusals = {
  ERR_USER_NOT_EXIST: 'share:userNotExist',
  ERR_INVITE_USER_MAX_LIMIT: 'joinFamily:message_personal_join_home_upper_limit_toast',
  ERR_USER_IS_FAMILY_MEMBER: 'component:message_personal_join_home_already_joined_toast',
  ERR_FAMILY_INVITATION_PENDING: 'share:alreadyInvited',
  ERR_USER_IS_FAMILY_OWNER: 'share:interAccountStr12',
  ERR_USER_NOT_SUPPORT_INVITE: 'share:interAccountStr20',
  ERR_FAMILY_NOT_EXIST: 'familyManagement:home_manage_join_home_not_exist_toast',
  ERR_OPERATE_FAIL: 'share:interAccountStr21',
} as const;
