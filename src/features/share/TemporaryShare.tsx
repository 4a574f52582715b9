/*
 * Lists the temporary shares that the cloud reports, one VisitRow for each, with a button to add
 * another. Pressing a row hands its share on to ShareUserInfo, so that page has something to show
 * before it asks the cloud itself. A row whose time runs out has the list loaded again: a finished
 * visit leaves because the cloud no longer reports it, not because it is removed here.
 */
import { StyleSheet } from 'react-native';
import { useLostWrites } from '../../core/screen/carryOut';
import { useLoad } from '../../core/screen/useLoad';
import { EmptyView } from '../../core/ui/EmptyView';
import { PageTitle } from '../../core/ui/PageTitle';
import { AddButton } from '../../device/components/AddButton';
import { ListView } from '../../device/components/ListView';
import { Screen } from '../../device/components/Screen';
import { useNavigation } from './routes';
import { temporaryApi } from './shareApi';
import { useTexts } from './texts';
import { VisitRow } from './VisitRow';

/** Who may use devices of the user for a few more minutes. The cloud keeps the time. */
export function TemporaryShare() {
  const t = useTexts();
  const { navigate } = useNavigation();
  // Its failed flag also takes the add button away, so that after a failed load the way on is to
  // refresh.
  const list = useLoad(temporaryApi.getShares, { forgets: true });
  useLostWrites();
  // No answer counts as no shares, so the list view gets an array in any case; how the load stands
  // reaches it through list.
  const shares = list.answer ?? [];
  return (
    <Screen noScroll>
      <ListView
        data={shares}
        shows={list}
        noPull
        retryText={t('component:refresh')}
        retryId="temporaryShare_reFreshList_100002"
        emptyView={<EmptyView scene="mobileCommonPicNousers" title={t('share.emptyTip')} />}
        ListHeaderComponent={
          <PageTitle note={t('user_tool_temporary_share_tips')}>{t('user_tool_temporary_share')}</PageTitle>
        }
        contentContainerStyle={styles.list}
        renderItem={(share) => (
          <VisitRow share={share} onPress={() => navigate('ShareUserInfo', { share })} onOver={list.reload} />
        )}
      />
      {!list.failed && (
        <AddButton
          label={t('user_tool_temporary_share')}
          onPress={() => navigate('EnterAccount', {})}
          elementId="temporaryShare_addShare_100003"
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 130 },
});
