import { StyleSheet } from 'react-native';
import { carryOut } from '../../../core/screen/carryOut';
import { textFor, wasLost } from '../../../core/screen/failures';
import { useFinish } from '../../../core/screen/useFinish';
import { Card } from '../../../core/ui/Card';
import { Text } from '../../../core/ui/Text';
import { useTheme } from '../../../core/ui/theme';
import { pageMargin } from '../../../core/ui/window';
import { PersonTitle } from '../../../device/accounts/PersonTitle';
import { ActionSheet } from '../../../device/components/ActionSheet';
import { Button } from '../../../device/components/Button';
import { Dialog } from '../../../device/components/Dialog';
import { ListItem } from '../../../device/components/ListItem';
import { Screen } from '../../../device/components/Screen';
import { tell, tellFailure } from '../../../device/failures';
import { homesApi } from '../homesApi';
import { useHomeLoad } from '../loadAndSave';
import { rowOf } from '../records';
import { useParams } from '../routes';
import { tellAll } from '../tellAll';
import { useTexts } from '../texts';
import { type Deed, deedsFor } from './memberDeeds';
import { RoleText } from './RoleText';
import { inviteRefusals } from './refusals';

/** Somebody in a home, as its owner sees them. */
export function MemberDetail() {
  const t = useTexts();
  const theme = useTheme();
  const { familyId, member: opened, others } = useParams<'FamilyMemberDetail'>();
  const { answer: now, reload } = useHomeLoad(find);
  const member = now ?? opened;
  const { busy, finish } = useFinish();
  const { nickname, account, avatar, role } = member;
  const deeds = deedsFor(member);

  async function find() {
    const { members = [] } = await homesApi.getHome(familyId);
    return members.find(
      (one) =>
        String(one.userId) === String(opened.userId) &&
        one.account === opened.account &&
        !others.includes(rowOf(one)),
    );
  }

  const go = (deed: Deed) => {
    const { write, makes, done, failed } = deed;
    const isSo = async () => (await find())?.role === makes;
    return finish(
      () =>
        carryOut(
          () =>
            write(familyId, member).catch(async (reason) => {
              // Another phone may have been quicker, which is just as well.
              if (wasLost(reason) || !(await isSo().catch(() => false))) throw reason;
            }),
          isSo,
          () => {
            tellAll.memberChanged(familyId, opened, makes);
            tell(t(done));
          },
        ),
      (reason) => {
        tellFailure(reason, t(textFor(reason, inviteRefusals, failed)));
        // The person may have accepted meanwhile, and something else can be done about them.
        if (!wasLost(reason)) return reload();
      },
      () => isMeant(deed),
    );
  };

  async function isMeant({ question, makes }: Deed) {
    if (question) {
      return ActionSheet.confirmed({
        title: t(question.title),
        message: t(question.message),
        confirmText: t(question.confirm),
        cancelText: t('common_back'),
        mustAnswer: true,
        confirmId: 'memberManagement_memberRemoveConfirm_100005',
        cancelId: 'memberManagement_memberRemoveCancel_100006',
      });
    }
    if (!makes) return true;
    return Dialog.confirmed({
      content: t('share:interAccountStr19', { account }),
      cancelId: 'memberDetail_cancelReInvite_100008',
      confirmId: 'memberDetail_confirmReInvite_100009',
    });
  }

  return (
    <Screen
      loading={busy}
      foot={
        deeds.length > 0 &&
        deeds.map((deed) => (
          <Button
            key={deed.label}
            type={deed.makes ? 'primary' : 'border'}
            textStyle={!deed.makes && { color: theme.danger }}
            onPress={() => go(deed)}
            elementId={deed.elementId}
          >
            {t(deed.label)}
          </Button>
        ))
      }
    >
      <PersonTitle picture={avatar} name={nickname} account={account} />
      <Card style={styles.role}>
        <ListItem extra={<RoleText role={role} />}>
          {t('memberDetail:home_details_home_member_role')}
        </ListItem>
      </Card>
      {role === 'owner' && (
        <Text size={13} dim style={styles.tip}>
          {t('memberDetail:home_details_home_member_owner_tips')}
        </Text>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  role: { marginTop: 12 },
  tip: { marginHorizontal: pageMargin + 4, marginTop: 12, lineHeight: 19 },
});
