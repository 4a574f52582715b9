import type { PlainKey } from '../../../core/language/texts';
import { membersApi } from '../homesApi';
import type { Id, Member } from '../records';
import type { HomesTexts } from '../texts';

type Key = PlainKey<HomesTexts>;

/** What the owner of a home can do about somebody in it. */
export interface Deed {
  label: Key;
  elementId: string;
  write: (familyId: Id, member: Member) => Promise<unknown>;
  /** What the person is in the home when it is done; mostly nothing any more. */
  makes?: Member['role'];
  done: Key;
  failed: Key;
  /** Asked before somebody is sent away. */
  question?: Record<'title' | 'message' | 'confirm', Key>;
}

const remove: Deed = {
  label: 'memberDetail:home_details_home_member_remove_button',
  elementId: 'memberManagement_memberRemove_100004',
  write: (familyId, { userId }) => membersApi.remove(familyId, userId),
  done: 'memberDetail:home_details_home_member_remove_suc_toast',
  failed: 'memberDetail:home_details_home_member_remove_fail_toast',
  question: {
    title: 'memberDetail:home_details_home_member_remove_popup_1',
    message: 'memberDetail:home_details_home_member_remove_popup_2',
    confirm: 'memberDetail:remove_popup_remove',
  },
};

const withdraw: Deed = {
  label: 'share:cancelInviting',
  elementId: 'memberManagement_memberRemove_100004',
  write: (familyId, { userId }) => membersApi.withdrawInvitation(familyId, userId),
  done: 'share:disinvited',
  failed: 'share:disinviteFailed',
  question: {
    title: 'share:askToDisinvite',
    message: 'share:homeDetailsInviteMemberWithAccountDisinvite2',
    confirm: 'share:cancelInviting',
  },
};

const inviteAgain: Deed = {
  label: 'share:interAccountStr7',
  elementId: 'memberDetail_reInviteUser_100007',
  write: (_, { invalidInvitedId }) => membersApi.manageExpired(invalidInvitedId, 'inviteAgain'),
  makes: 'waiting',
  done: 'share:invited',
  failed: 'common_refused',
};

const deleteExpired: Deed = {
  label: 'component:delete',
  elementId: 'memberManagement_memberRemoveCancel_100007',
  write: (_, { invalidInvitedId }) => membersApi.manageExpired(invalidInvitedId, 'delete'),
  done: 'share:interAccountStr13',
  failed: 'familyManagement:failMsg',
};

const deeds: Record<NonNullable<Member['role']>, Deed[]> = {
  owner: [],
  member: [remove],
  waiting: [withdraw],
  invalid: [inviteAgain, deleteExpired],
};

export const deedsFor = ({ role }: Member) => (role ? deeds[role] : []);
