import { StyleSheet } from 'react-native';
import { useLostWrites } from '../../core/screen/carryOut';
import { useLoad } from '../../core/screen/useLoad';
import { EmptyView } from '../../core/ui/EmptyView';
import { PageTitle } from '../../core/ui/PageTitle';
import { AddButton } from '../../device/components/AddButton';
import { cardRow } from '../../device/components/cardRow';
import { ListView } from '../../device/components/ListView';
import { LoadFailure } from '../../device/components/LoadFailure';
import { Screen } from '../../device/components/Screen';
import { useNavigation } from './routes';
import { temporaryApi } from './shareApi';
import { useTexts } from './texts';
import { VisitRow } from './VisitRow';

/** Who may use devices of the user for a few more minutes. The cloud keeps the time. */
export function TemporaryShare() {
  const t = useTexts();
  const { navigate } = useNavigation();
  const { answer = [], loading, failed, reason, reload } = useLoad(temporaryApi.getShares);
  useLostWrites();
  const shares = failed ? [] : answer;
  return (
    <Screen noScroll>
      <ListView
        data={shares}
        refreshing={loading}
        failed={failed}
        failedView={
          <LoadFailure
            reason={reason}
            action={t('component:refresh')}
            onRetry={reload}
            elementId="temporaryShare_reFreshList_100002"
          />
        }
        emptyView={<EmptyView scene="mobileCommonPicNousers" title={t('share.emptyTip')} />}
        ListHeaderComponent={
          <PageTitle note={t('user_tool_temporary_share_tips')}>{t('user_tool_temporary_share')}</PageTitle>
        }
        contentContainerStyle={styles.list}
        renderItem={(share, index) => (
          <VisitRow
            share={share}
            onPress={() => navigate('ShareUserInfo', { share })}
            onOver={reload}
            last={index === shares.length - 1}
            style={cardRow(index, shares.length)}
          />
        )}
      />
      {!failed && (
        <AddButton
          label={t('user_tool_temporary_share')}
          onPress={() => navigate('EnterAccount', {})}
          elementId="temporaryShare_addShare_100003"
          floating
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 130 },
});
