/** The codes that the share screens know. */
export const codes = {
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
