/*
 * Ends the user's part in a home, with the request and the wording chosen by their role. The hook
 * asks for confirmation, sends the request through `carryOut`, and gives it `isGone` as the way to
 * find out whether the home is already gone. Success is passed on to other pages, the host and the
 * user; a failure is explained according to its flag.
 */
import { carryOut } from '../../core/screen/carryOut';
import { flagOf } from '../../core/screen/failures';
import { useFinish } from '../../core/screen/useFinish';
import { ActionSheet } from '../../device/components/ActionSheet';
import { Dialog } from '../../device/components/Dialog';
import { tell, tellFailure } from '../../device/failures';
import { homesApi, membersApi } from './homesApi';
import { isGone, useLeadOut } from './loadAndSave';
import { dispatch } from './places/newPlaces';
import type { HomeDetails } from './records';
import { tellAll } from './tellAll';
import { useTexts } from './texts';

/**
 * The keys are the roles themselves, so `words[role]` finds the wording without a branch.
 */
const words = {
  owner: {
    question: 'familyManagement:home_details_delete_home_popup_title',
    consequences: [
      'familyManagement:home_details_delete_home_popup',
      'familyManagement:home_details_delete_home_popup_1',
      'familyManagement:home_details_delete_home_popup_2',
    ],
    confirm: 'component:delete',
    done: 'familyManagement:successMsg',
    failed: 'familyManagement:failMsg',
  },
  member: {
    question: 'familyManagement:home_manage_member_exit_home',
    consequences: ['familyManagement:home_manage_member_exit_home_popup'],
    confirm: 'familyManagement:exit_button',
    done: 'familyManagement:home_manage_member_exit_home_suc_toast',
    failed: 'familyManagement:home_manage_member_exit_home_fail_toast',
  },
} as const;

/** An owner deletes a home, a member leaves it. */
export function useEndHome() {
  const t = useTexts();
  const leadOut = useLeadOut();
  const { busy, finish } = useFinish();

  function end(home: HomeDetails) {
    // Without a role the user counts as a member, so the home is left and not deleted.
    const { familyId, requestUserRole: role = 'member', requestUserId } = home;
    const { question, consequences, confirm, done, failed } = words[role];

    return finish(
      () =>
        carryOut(
          () =>
            role === 'owner' ? homesApi.deleteHome(familyId) : membersApi.remove(familyId, requestUserId),
          () => isGone(familyId),
          () => {
            // This runs only for a home that has really ended, because the held list and the host
            // drop it here.
            tellAll.homeGone(home);
            dispatch.family.gone(familyId);
            tell(t(done));
          },
        ),
      (reason) =>
        flagOf(reason) === 'ERR_EXIST_DEVICE_IN_FAMILY'
          ? explainDevices()
          : leadOut(reason) || tellFailure(reason, t(failed)),
      () =>
        ActionSheet.confirmed({
          title: t(question),
          message: consequences.map((line) => t(line)).join('\n'),
          confirmText: t(confirm),
          mustAnswer: true,
          confirmId: 'familyManagement_deleteConfirm_100012',
          cancelId: 'familyManagement_cancel_100013',
        }),
    );
  }

  // Devices still in the home are a refusal that the user can resolve, so it gets a dialog to read
  // and confirm instead of the general failure text.
  const explainDevices = () =>
    Dialog.show({
      content: t('familyManagement:home_details_delete_home_fail_popup'),
      confirmText: t('createFamily:confirm'),
      noCancel: true,
      confirmId: 'familyManagement_deleteFamilyExitDevice_100011',
    });

  return { busy, end };
}
