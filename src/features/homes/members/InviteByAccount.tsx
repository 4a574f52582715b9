import { leftToRight } from '../../../core/language/leftToRight';
import { carryOut } from '../../../core/screen/carryOut';
import { textFor } from '../../../core/screen/failures';
import { useFinish } from '../../../core/screen/useFinish';
import { AccountScreen } from '../../../device/accounts/AccountScreen';
import { type Account, maskedText } from '../../../device/accounts/account';
import { Dialog } from '../../../device/components/Dialog';
import { tell, tellFailure } from '../../../device/failures';
import { homesApi, membersApi } from '../homesApi';
import { useParams } from '../routes';
import { tellAll } from '../tellAll';
import { useTexts } from '../texts';
import { inviteRefusals } from './refusals';

/** Invites somebody to a home by the account that they sign in with. */
export function InviteByAccount() {
  const t = useTexts();
  const { familyId } = useParams<'EnterAccount'>();
  const { busy, finish } = useFinish();

  async function isInvited(who: Account) {
    const { members = [] } = await homesApi.getHome(familyId);
    return members.some(({ account, role }) => account === who.account && role === 'waiting');
  }

  const invite = (who: Account) =>
    finish(
      () =>
        carryOut(
          () => membersApi.invite(familyId, who),
          () => isInvited(who),
          () => {
            tellAll.invited(familyId, who.account);
            tell(t('share:invited'));
          },
        ),
      (reason) => tellFailure(reason, t(textFor(reason, inviteRefusals, 'share:inviteFailed'))),
      () =>
        Dialog.confirmed({
          content: t('share:interAccountStr19', { account: leftToRight(maskedText(who)) }),
          cancelId: 'enterAccount_cancelAccountInvite_100004',
          confirmId: 'enterAccount_confirmAccountInvite_100005',
        }),
    );

  return (
    <AccountScreen
      title={t('share:homeDetailsInviteMemberWithAccountTitle')}
      note={t('share:interAccountStr23')}
      onNext={invite}
      busy={busy}
      toPhone={t('share:interAccountStr9')}
      toEmail={t('share:interAccountStr8')}
      elementIds={{
        area: 'enterAccount_turnToAreaSelect_100001',
        pickArea: 'selectArea_changeArea_100001',
        type: 'enterAccount_changeAccountType_100003',
        next: 'enterAccount_nextStep_100002',
      }}
    />
  );
}
