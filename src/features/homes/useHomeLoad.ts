import { flagOf, wasLost } from '../../core/screen/failures';
import { useGoBack } from '../../core/screen/useGoBack';
import { useLoad } from '../../core/screen/useLoad';
import { useMoveOn } from '../../core/screen/useMoveOn';
import { tell } from '../../device/failures';
import { homesApi } from './homesApi';
import type { Id } from './records';
import { t } from './texts';

/** Why the user has no part in a home any more. */
export const ends = {
  ERR_USER_REMOVED_FROM_FAMILY: 'familyManagement:message_personal_removed_from_home_title',
  ERR_FAMILY_NOT_EXIST: 'familyManagement:home_manage_join_home_not_exist_toast',
} as const;

const endOf = (reason: unknown) => ends[flagOf(reason) as keyof typeof ends];

/** Loads what belongs to a home. Who has no part in it any more reads so, and is led out of the screen. */
export function useHomeLoad<Answer>(
  ask: Parameters<typeof useLoad<Answer>>[0],
  rules?: Parameters<typeof useLoad>[1],
) {
  const goBack = useGoBack();
  const moveOn = useMoveOn();
  return useLoad(ask, {
    ...rules,
    onFailure(reason) {
      const end = endOf(reason);
      if (!end) return;
      tell(t(end));
      moveOn(goBack);
    },
  });
}

/** The user has no part in the home any more. */
export const isGone = (familyId: Id) =>
  homesApi.getHome(familyId).then(
    () => false,
    (reason) => {
      if (wasLost(reason)) throw reason;
      return Boolean(endOf(reason));
    },
  );
