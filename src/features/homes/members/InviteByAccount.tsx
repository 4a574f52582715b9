import { Keyboard } from 'react-native';
import { leftToRight } from '../../../core/language/leftToRight';
import { carryOut } from '../../../core/screen/carryOut';
import { textFor } from '../../../core/screen/failures';
import { useFinish } from '../../../core/screen/useFinish';
import { appStore } from '../../../core/shell/deviceApp';
import { PageTitle } from '../../../core/ui/PageTitle';
import { AccountForm } from '../../../device/accounts/AccountForm';
import { looksLikeAccount, maskedText } from '../../../device/accounts/account';
import { useAccountEntry } from '../../../device/accounts/useAccountEntry';
import { Dialog } from '../../../device/components/Dialog';
import { Screen } from '../../../device/components/Screen';
import { tell, tellFailure } from '../../../device/failures';
import { homesApi, membersApi } from '../homesApi';
import { useNavigation, useParams } from '../routes';
import { useTexts } from '../texts';
import { inviteRefusals } from './refusals';

/** Invites somebody to a home by the account that they sign in with. */
export function InviteByAccount() {
  const t = useTexts();
  const { navigate } = useNavigation();
  const { familyId, areaCode: picked } = useParams<'EnterAccount'>();
  const usual = appStore.useStore(({ app }) => app.areaCode || '855');
  const areaCode = picked ?? usual;
  const entry = useAccountEntry();
  const { busy, finish } = useFinish();
  const who = { account: entry.account, accountType: entry.type, areaCode };

  async function isInvited() {
    const { members = [] } = await homesApi.getHome(familyId);
    return members.some(({ account, role }) => account === who.account && role === 'waiting');
  }

  const invite = () =>
    finish(
      () =>
        carryOut(
          () => membersApi.invite(familyId, who),
          isInvited,
          () => tell(t('share:invited')),
        ),
      (reason) => tellFailure(reason, t(textFor(reason, inviteRefusals, 'share:inviteFailed'))),
      () =>
        Dialog.confirmed({
          content: t('share:interAccountStr19', { account: leftToRight(maskedText(who)) }),
          cancelId: 'enterAccount_cancelAccountInvite_100004',
          confirmId: 'enterAccount_confirmAccountInvite_100005',
        }),
    );

  function next() {
    Keyboard.dismiss();
    if (looksLikeAccount(entry.type, entry.account)) return invite();
    tell(t(entry.type === 'phone' ? 'share:wrongPhone' : 'share:wrongEmail'));
  }

  return (
    <Screen loading={busy} scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}>
      <PageTitle note={t('share:interAccountStr23')}>
        {t('share:homeDetailsInviteMemberWithAccountTitle')}
      </PageTitle>
      <AccountForm
        entry={entry}
        areaCode={areaCode}
        onPickArea={() => navigate('SelectArea', { familyId, areaCode })}
        onNext={next}
        texts={{
          phone: t('share:phone'),
          email: t('share:email'),
          next: t('common_next'),
          usePhone: t('share:interAccountStr9'),
          useEmail: t('share:interAccountStr8'),
        }}
        elementIds={{
          area: 'enterAccount_turnToAreaSelect_100001',
          type: 'enterAccount_changeAccountType_100003',
          next: 'enterAccount_nextStep_100002',
        }}
      />
    </Screen>
  );
}
