import { flagOf, wasLost } from '../../core/screen/failures';
import { useFinish } from '../../core/screen/useFinish';
import { useGoBack } from '../../core/screen/useGoBack';
import { useMoveOn } from '../../core/screen/useMoveOn';
import { type Ask, type Saved, useSaved } from '../../core/screen/useSaved';
import { tell, tellFailure } from '../../device/failures';
import { homesApi } from './homesApi';
import type { Id } from './records';
import { t } from './texts';

/** Why the user has no part in a home, or it no such room, any more. */
const ends = {
  ERR_USER_REMOVED_FROM_FAMILY: 'familyManagement:message_personal_removed_from_home_title',
  ERR_FAMILY_NOT_EXIST: 'familyManagement:home_manage_join_home_not_exist_toast',
  ERR_FAMILY_ROOM_REMOVED: 'allDevice:allDevicesStr10',
} as const;

const endOf = (reason: unknown) => ends[flagOf(reason) as keyof typeof ends];

/** Who is on a screen about a home or a room that is gone reads so, and is led out. Tells whether that was the reason. */
export function useLeadOut() {
  const goBack = useGoBack();
  const moveOn = useMoveOn();
  return (reason: unknown) => {
    const end = endOf(reason);
    if (!end) return false;
    tell(t(end));
    moveOn(goBack);
    return true;
  };
}

/** Loads what belongs to a home. `saved` names what other pages change of it. */
export const useHomeLoad = <Answer extends Held, Held = unknown>(ask: Ask<Answer>, saved?: Saved<Held>) =>
  useSaved(saved, ask, { onFailure: useLeadOut() });

/** Saves what a page changes of a home, and leaves the page then. */
export function useHomeSave(leave?: () => void) {
  const leadOut = useLeadOut();
  const { busy, finish } = useFinish(leave);
  return {
    busy,
    save: (write: () => Promise<unknown>, tellWhy = tellNotSaved) =>
      finish(write, (reason) => leadOut(reason) || tellWhy(reason)),
  };
}

const tellNotSaved = (reason: unknown) => tellFailure(reason, t('familyManagement:save_fail'));

/** The user has no part in the home any more. */
export const isGone = (familyId: Id) =>
  homesApi.getHome(familyId).then(
    () => false,
    (reason) => {
      if (wasLost(reason)) throw reason;
      return Boolean(endOf(reason));
    },
  );
