import { Post } from '../../../../core/cloud/devicePost';
import { requireField } from '../../../../core/cloud/requireField';
import { answerOrFindOut } from '../../../../core/screen/answerOrFindOut';
import { failureOf } from '../../../../core/screen/failures';
import { savedOf } from '../../../../core/screen/useSaved';
import { appStore } from '../../../../core/shell/deviceApp';
import { type Account, looksLikeAccount, readAccount } from '../../../../device/accounts/account';
import type { Right, Share } from '../../../../device/shares/share';
import { smartShares } from '../../../../device/shares/smartShares';
import { launchedDevice } from '../../panel';

/** The cloud looks for phone numbers in the user's own area. */
export type NearAccount = Omit<Account, 'areaCode'>;

/** Whom the owner is about to share with. */
export interface Invited extends NearAccount {
  /** Somebody has opened the account. */
  isRegistered: boolean;
}

export const mostUsers = 6;

/** Whose account a typed text is; nobody's where it can be none. The cloud knows better, this only catches slips. */
export function accountIn(text: string, takesPhones: boolean): NearAccount | undefined {
  const isAddress = !takesPhones || /[a-z@]/i.test(text);
  if (isAddress) return /^[\w.@+'-]+$/.test(text) ? { account: text, accountType: 'email' } : undefined;
  const { account, areaCode } = readAccount('phone', text);
  const isNear = !areaCode || areaCode === appStore.getState().app.areaCode;
  return isNear && looksLikeAccount('phone', account) ? { account, accountType: 'phone' } : undefined;
}

/** What was saved of those who have access. */
export const savedUsers = savedOf<Share[]>('users');

export async function readUsers() {
  const shares = await smartShares.getShares(launchedDevice());
  return requireField(shares, 'shareInfos').shareInfos;
}

export const findAccount = ({ accountType, account }: NearAccount) =>
  Post<{ userId?: string | number; userStatus?: string } | undefined>('v1/iot.share.GetSharedInfo', {
    accountType,
    account,
  });

/** Where the answer was lost, the list of users tells whether there is one more. */
export function shareWith({ account, accountType, isRegistered }: Invited) {
  const share = isRegistered ? smartShares.addShare : smartShares.invite;
  return answerOrFindOut(share(launchedDevice(), { account, accountType }, newUserRights), async () =>
    (await readUsers()).some((user) => user.account === account),
  );
}

/** The words of the cell for a refusal, by key. */
const refusals: Record<number, string | undefined> = {
  12007: 'share_emailErrTip',
  14202: 'share_alreadyShared',
};

export function whyNotShared(reason: unknown, say: (key: string) => string) {
  const { code = 0, desc } = failureOf(reason);
  const known = refusals[code];
  return known ? say(known) : desc || say('share_invitedFailTip');
}

/** What others can be given of any smart device, with the keys of its words. */
const known = [
  {
    id: 'control',
    glyph: 'adjust',
    name: 'share_deviceSettingsTitle',
    about: 'share_deviceSettingsDes',
  },
  {
    id: 'message',
    glyph: 'bell',
    name: 'share_eventsTitle',
    about: 'share_eventsDes',
  },
] as const;

/** Whoever is new gets all of them. */
const newUserRights = known.map(({ id }) => id).join(',');

export const rightsIn = (say: (key: string) => string): Right[] =>
  known.map(({ id, glyph, name, about }) => ({
    id,
    name: say(name),
    about: say(about),
    picture: { glyph },
    fixed: true,
  }));
