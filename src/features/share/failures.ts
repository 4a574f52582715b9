import { Toast } from '../../device/components/Toast';
import { t } from './texts';

/** The codes that the share screens know. */
export const codes = {
  /** Not the cloud's: the user has been told already. */
  shown: 19999,
  deviceGone: 12100,
  alreadyShared: 14202,
  limitOfPlus: 14203,
  tooManyRequests: 14204,
  codeExpired: 14207,
  requestPending: 14210,
  limitWithoutPlan: 14212,
  limitOfBasic: 14213,
  deviceInHome: 14214,
  memberOfHome: 14215,
  alreadyInvited: 14218,
  noSuchUser: 14314,
} as const;

/** Why a call failed. Without a code, there was no answer. */
export function failureOf(reason: unknown): { code?: number; desc?: string } {
  const { code, desc } = (typeof reason === 'object' && reason ? reason : {}) as {
    code?: number | string;
    desc?: string;
  };
  return { code: Number(code) || undefined, desc };
}

/** What went wrong, in words; nothing where the user has read them already. */
export function whyFailed(reason: unknown) {
  const { code, desc } = failureOf(reason);
  if (code === codes.shown) return '';
  return (code && desc) || t('mobile_common_bec_common_network_unusual');
}

export function tellFailure(reason: unknown) {
  const text = whyFailed(reason);
  if (text) tell(text);
}

/** What fails together is told once. */
export function tell(text: string) {
  Toast.remove();
  Toast.info(text);
}
