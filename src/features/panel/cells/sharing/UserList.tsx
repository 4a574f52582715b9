import { StyleSheet } from 'react-native';
import { wasLost } from '../../../../core/screen/failures';
import { useSaved } from '../../../../core/screen/useSaved';
import { useTask } from '../../../../core/screen/useTask';
import { EmptyView } from '../../../../core/ui/EmptyView';
import { loading } from '../../../../core/ui/loading';
import { PageTitle } from '../../../../core/ui/PageTitle';
import { AddButton } from '../../../../device/components/AddButton';
import { Dialog } from '../../../../device/components/Dialog';
import { ListView } from '../../../../device/components/ListView';
import { Screen } from '../../../../device/components/Screen';
import { tell, tellFailure } from '../../../../device/failures';
import { PersonRow } from '../../../../device/shares/PersonRow';
import { rowOf, type Share } from '../../../../device/shares/share';
import { smartShares } from '../../../../device/shares/smartShares';
import { takeBack } from '../../../../device/shares/takeBack';
import { launchedDevice } from '../../panel';
import { useNavigation, usePageWords, useParams } from '../../routes';
import { useTexts } from '../../texts';
import { mostUsers, readUsers, savedUsers } from './sharing';

/** Who has access to the device. Its owner adds people here, and takes it back. */
export function UserList() {
  const t = useTexts();
  const say = usePageWords();
  const { cell } = useParams<'ShareDevice'>();
  const { push } = useNavigation();
  const list = useSaved(savedUsers, readUsers);
  const { run } = useTask();
  const rows = list.answer ?? [];

  const states = {
    registered: undefined,
    unregistered: say('share_inviting'),
    waiting: t('panel:waiting'),
  };

  const add = () =>
    rows.length < mostUsers ? push('AddShareUser', { cell }) : tell(say('share_shareFailOverCount'));

  const remove = (user: Share) =>
    run(
      async () => {
        await loading.during(takeBack(smartShares, launchedDevice(), user));
        savedUsers.add((users) => users.filter((other) => rowOf(other) !== rowOf(user)));
        tell(say('share_deleteSuccess'));
        await list.reload();
      },
      (reason) => {
        tellFailure(reason);
        // The person may have accepted or left since the list was read, and is then removed in another way.
        if (!wasLost(reason)) return list.reload();
      },
      () => isMeant(user),
    );

  const isMeant = (user: Share) => {
    const hasAccess = user.accountStatus === 'registered';
    return Dialog.confirmed({
      title: user.account,
      content: say(hasAccess ? 'share_deleteRegisteredUserTip' : 'share_deleteUnregisteredUserTip'),
      confirmText: say(hasAccess ? 'share_cancelShare' : 'share_cancelInviting'),
      irreversible: true,
    });
  };

  return (
    <Screen noScroll>
      <ListView
        data={rows}
        shows={list}
        emptyView={<EmptyView title={say('share_emptyTip')} />}
        ListHeaderComponent={<PageTitle>{say('share_shareListTitle')}</PageTitle>}
        contentContainerStyle={styles.list}
        renderItem={(user) => (
          <PersonRow
            account={user.account}
            state={states[user.accountStatus]}
            remove={t('component:delete')}
            onRemove={() => remove(user)}
          />
        )}
      />
      <AddButton label={say('share_addShareUserTitle')} disabled={!list.answer} onPress={add} />
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 130 } });
