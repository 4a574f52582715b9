/*
 * Keeps the sample accounts of the cloud and answers who stands behind an account name or a
 * device. A call that names an account goes through personAt, which searches the people in the
 * state. The answer is then the person's id or a refusal in that account's own words. The
 * signed-in user is the first entry and shares userId and email with the phone settings, so the
 * user is found like the others.
 */
import type { Device } from '../deviceList';
import { account } from '../phoneSettings';
import type { CloudCalls, CloudState } from './family';
import { refuse } from './refuse';

export interface Person {
  /** Missing where an account was invited that nobody has opened yet. */
  userId?: string;
  account: string;
  areaCode?: string;
  nickname: string;
  userIcon?: string;
  /** Why homes cannot invite this person. */
  errFlg?: string;
  /** The cloud's own words for an account that it does not let others share with. */
  message?: { errorDesc: string } | { errorReminder: { title: string; content: string; btnList: string[] } };
}

/**
 * The name has to be one that drawPicture knows: it cuts "/anna.png" down to "anna" and looks that
 * up among its samples. A name without a sample would come out as the unknown device.
 */
const picture = (name: string) => `https://pictures.standin.test/${name}.png`;

const people: Person[] = [
  { userId: account.userId, account: account.email, nickname: 'Sam' },
  { userId: '700201', account: 'anna@standin.test', nickname: 'Anna', userIcon: picture('anna') },
  { userId: '700202', account: 'ben@standin.test', nickname: 'Ben' },
  { userId: '700203', account: 'grandma@standin.test', nickname: 'Grandma' },
  { userId: '700204', account: 'chris@standin.test', nickname: 'Chris' },
  { userId: '700205', account: '0912345678', areaCode: '84', nickname: 'Linh' },
  { userId: '700206', account: 'dana@standin.test', nickname: 'Dana' },
  { account: 'new@standin.test', nickname: '' },
  {
    userId: '700207',
    account: 'old@standin.test',
    nickname: 'Olga',
    errFlg: 'ERR_USER_NOT_SUPPORT_INVITE',
  },
  { userId: '700208', account: 'last@standin.test', nickname: 'Lars', errFlg: 'ERR_INVITE_USER_MAX_LIMIT' },
  { userId: '700209', account: 'gone@standin.test', nickname: 'Gus', errFlg: 'ERR_USER_NOT_EXIST' },
  {
    userId: '700210',
    account: 'wait@standin.test',
    nickname: 'Wanda',
    errFlg: 'ERR_FAMILY_INVITATION_PENDING',
  },
  { userId: '700211', account: 'here@standin.test', nickname: 'Hugo', errFlg: 'ERR_USER_IS_FAMILY_MEMBER' },
  { userId: '700212', account: 'late@standin.test', nickname: 'Lea', errFlg: 'ERR_OPERATE_FAIL' },
  { userId: '700213', account: 'odd@standin.test', nickname: 'Otto', errFlg: 'ERR_ACCOUNT_FROZEN' },
  {
    account: 'closed@standin.test',
    nickname: '',
    message: { errorDesc: 'This account is being closed and cannot take part in shares.' },
  },
  {
    account: 'child@standin.test',
    nickname: '',
    message: {
      errorReminder: {
        title: 'Family account',
        content: 'Ask the parents of this account to accept shares first.',
        btnList: ['I will ask'],
      },
    },
  },
];

/**
 * A deep copy, so that changes to people in the state leave the list above as it was.
 */
export const firstDay = () => structuredClone(people);

export const calls: CloudCalls = {
  'user.info.GetUserInfo': (_, __, { phone }) => ({
    userId: account.userId,
    email: account.email,
    country: phone.country,
  }),

  'user.info.GetUserInfoByAccount': (who: { account: string; areaCode?: string }, state) => {
    // An account that nobody has gives no userId and the status "0", not an error. "0" also stands
    // for people other than the user, so only the userId tells the two apart.
    const { userId, message } = personAt(who, state) ?? {};
    if (message) refuse(14000, message);
    return { userId, userStatus: userId === account.userId ? '1' : '0' };
  },
};

/**
 * Both parts must match exactly. Linh is found by "0912345678" with area code "84" but not without
 * it, and an email address is found only when no area code is given.
 */
export function personAt(
  { account: name, areaCode }: { account: string; areaCode?: string },
  { people }: CloudState,
): Person | undefined {
  return people.find((person) => person.account === name && person.areaCode === areaCode);
}

/**
 * A device without an owner is the user's own. The owner's id must be among the people, for the
 * assertion hides an undefined result.
 */
export const ownerOf = ({ owner = account.userId }: Device, { people }: CloudState) =>
  people.find(({ userId }) => userId === owner)!;
