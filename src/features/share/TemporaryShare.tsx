import { StyleSheet } from 'react-native';
import { useLoad } from '../../core/screen/useLoad';
import { EmptyView } from '../../core/ui/EmptyView';
import { Text } from '../../core/ui/Text';
import { AddButton } from '../../device/components/AddButton';
import { cardRow } from '../../device/components/cardRow';
import { GlyphPicture } from '../../device/components/GlyphPicture';
import { ListItem } from '../../device/components/ListItem';
import { ListView } from '../../device/components/ListView';
import { LoadFailure } from '../../device/components/LoadFailure';
import { PageTitle } from '../../device/components/PageTitle';
import { Screen } from '../../device/components/Screen';
import { remainingTime } from './remainingTime';
import { useShareNavigation } from './routes';
import { temporaryApi } from './shareApi';
import { nobodyYet, useTexts } from './texts';

/** Who may use devices of the user for a few more minutes. The cloud keeps the time. */
export function TemporaryShare() {
  const t = useTexts();
  const { navigate } = useShareNavigation();
  const { answer, loading, failed, reason, reload } = useLoad(temporaryApi.getShares);
  const shares = failed ? [] : (answer?.userList ?? []);
  return (
    <Screen noScroll loading={loading}>
      <ListView
        data={shares}
        refreshing={loading}
        failed={failed}
        failedView={
          <LoadFailure
            reason={reason}
            action={t('device_setting_refresh')}
            onRetry={reload}
            elementId="temporaryShare_reFreshList_100002"
          />
        }
        emptyView={<EmptyView title={t(nobodyYet)} />}
        ListHeaderComponent={
          <PageTitle note={t('user_tool_temporary_share_tips')}>{t('user_tool_temporary_share')}</PageTitle>
        }
        contentContainerStyle={styles.list}
        renderItem={(share, index) => (
          <ListItem
            picture={
              <GlyphPicture uri={share.userIcon} name="memberDefaultIcon" glyph="person" size={40} round />
            }
            subtitle={
              share.status === 'shared'
                ? t('user_tool_temporary_share_countdown', { time: remainingTime(share.remainingTime) })
                : t('device_setting_share_users_waiting')
            }
            extra={share.sharedDeviceCount}
            onPress={() => navigate('ShareUserInfo', { share })}
            elementId="temporaryShare_goSharedUserInfo_100001"
            noDivider={index === shares.length - 1}
            style={cardRow(index, shares.length)}
          >
            <Text numberOfLines={1}>{share.nickname}</Text>
          </ListItem>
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
