import { StyleSheet, View } from 'react-native';
import { carryOut } from '../../core/screen/carryOut';
import { failureOf } from '../../core/screen/failures';
import { useCountDown } from '../../core/screen/useCountDown';
import { useFinish } from '../../core/screen/useFinish';
import { useLoad } from '../../core/screen/useLoad';
import { useMoveOn } from '../../core/screen/useMoveOn';
import { Card, cardRadius } from '../../core/ui/Card';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { pageMargin } from '../../core/ui/window';
import { PersonTitle } from '../../device/accounts/PersonTitle';
import { ActionSheet } from '../../device/components/ActionSheet';
import { Button } from '../../device/components/Button';
import { Dialog } from '../../device/components/Dialog';
import { FailedRow } from '../../device/components/FailedRow';
import { ListView } from '../../device/components/ListView';
import { Screen } from '../../device/components/Screen';
import { DeviceTreeRow } from '../../device/devices/DeviceTreeRow';
import { asOneView, partsOf } from '../../device/devices/deviceTree';
import { tell, tellFailure } from '../../device/failures';
import { codes } from './codes';
import { remainingTime } from './remainingTime';
import { useNavigation, useParams } from './routes';
import { temporaryApi } from './shareApi';
import { useTexts } from './texts';

/** One temporary share: who, how long, which devices; and its end. */
export function ShareUserInfo() {
  const t = useTexts();
  const theme = useTheme();
  const { goBack } = useNavigation();
  const moveOn = useMoveOn();
  const { share } = useParams<'ShareUserInfo'>();
  const details = useLoad(() => temporaryApi.getShare(share), {
    onFailure: (reason) => isGone(reason) && moveOn(goBack),
  });
  const { answer, loading, reload } = details;
  const { busy, finish } = useFinish();

  // Until the cloud answers, what the list knew.
  const { endsAt } = answer ?? share;
  const isRunning = endsAt !== undefined;
  const time = useCountDown(endsAt, remainingTime, reload);

  const end = () =>
    finish(
      () =>
        carryOut(
          // Its time may have been over before, which is just as well.
          () => temporaryApi.endShare(share).catch(onceGone),
          () => temporaryApi.getShare(share).then(() => false, onceGone),
          () => tell(t(isRunning ? 'user_tool_temporary_share_detail_cancel_suc_toast' : 'share:disinvited')),
        ),
      (reason) =>
        tellFailure(
          reason,
          t(isRunning ? 'user_tool_temporary_share_detail_cancel_fail_toast' : 'share:disinviteFailed'),
        ),
      isRunning ? isEndMeant : isWithdrawalMeant,
    );

  const isEndMeant = () =>
    Dialog.confirmed({
      content: t('user_tool_temporary_share_detail_cancel_tips'),
      cancelText: t('common_back'),
      confirmText: t('user_tool_temporary_share_detail_cancel'),
      irreversible: true,
      cancelId: 'shareUserInfo_closeShareCancel_100004',
      confirmId: 'shareUserInfo_closeShare_100005',
    });

  const isWithdrawalMeant = () =>
    ActionSheet.confirmed({
      title: t('share:askToDisinvite'),
      message: t('user_tool_temporary_share_waiting_disinvite_tips'),
      cancelText: t('common_back'),
      confirmText: t('share_cancelInviting_component_e5db5d'),
      mustAnswer: true,
      cancelId: 'shareUserInfo_closeCancelInviteView_100003',
      confirmId: 'shareUserInfo_cancelInvite_100002',
    });

  const top = (
    <>
      <PersonTitle picture={share.userIcon} name={share.nickname} account={share.account} />
      <View style={[styles.state, { backgroundColor: isRunning ? `${theme.primary}1f` : theme.tile }]}>
        <Icon name="clock" size={20} color={isRunning ? theme.primary : theme.subText} />
        <Text size={14} style={styles.stateText}>
          {isRunning
            ? t('user_tool_temporary_share_detail_countdown', { time })
            : t('user_tool_temporary_share_waiting_tips')}
        </Text>
      </View>
    </>
  );
  return (
    <Screen
      noScroll
      loading={loading || busy}
      foot={
        <Button
          type="border"
          onPress={end}
          elementId="shareUserInfo_clickCancelButton_100001"
          textStyle={isRunning && { color: theme.danger }}
        >
          {isRunning
            ? t('user_tool_temporary_share_detail_cancel')
            : t('home_details_invite_member_with_account_disinvite_1')}
        </Button>
      }
    >
      <ListView
        data={answer?.deviceList ?? []}
        ListHeaderComponent={top}
        emptyView={<Card>{!answer && details.failed && <FailedRow of={details} />}</Card>}
        contentContainerStyle={styles.list}
        keyExtractor={({ deviceId = '' }) => deviceId}
        renderItem={(device) => (
          <DeviceTreeRow
            device={device}
            parts={partsOf(asOneView(device))}
            foldId="temporaryShare_childDeviceShow_100004"
          />
        )}
      />
    </Screen>
  );
}

/** Nobody has this access any more. */
const isGone = (reason: unknown) => failureOf(reason).code === codes.noSuchUser;

function onceGone(reason: unknown) {
  if (!isGone(reason)) throw reason;
  return true;
}

const styles = StyleSheet.create({
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: pageMargin,
    marginVertical: 12,
    padding: 16,
    borderRadius: cardRadius,
  },
  stateText: { flex: 1, lineHeight: 20 },
  list: { paddingBottom: 40 },
});
