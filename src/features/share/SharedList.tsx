import { StyleSheet } from 'react-native';
import { useFirstScreen } from '../../core/reports/firstScreen';
import { useLostWrites } from '../../core/screen/carryOut';
import { useLoad } from '../../core/screen/useLoad';
import { useSaved } from '../../core/screen/useSaved';
import { useTask } from '../../core/screen/useTask';
import { appStore } from '../../core/shell/deviceApp';
import { Card } from '../../core/ui/Card';
import { EmptyView } from '../../core/ui/EmptyView';
import { Icon } from '../../core/ui/Icon';
import { PageTitle } from '../../core/ui/PageTitle';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { pageMargin } from '../../core/ui/window';
import { AddButton } from '../../device/components/AddButton';
import { FailedRow } from '../../device/components/FailedRow';
import { ListView } from '../../device/components/ListView';
import { Screen } from '../../device/components/Screen';
import { tellFailure } from '../../device/failures';
import type { Share } from '../../device/shares/share';
import { deviceOf, useDevice } from './device';
import { identify } from './identify';
import { OwnDeviceCard } from './OwnDeviceCard';
import { useNavigation } from './routes';
import { SharedUserRow } from './SharedUserRow';
import { shareApi } from './shareApi';
import { needsPlan, savedShares, usersFirst } from './shareList';
import { useTexts } from './texts';
import { useRemoval } from './useRemoval';

export function askSharesAhead() {
  const device = deviceOf(appStore.getState().app.extendParam);
  return Promise.all([identify.ahead(device), shareApi.getShares.ahead(device)]);
}

/** With whom a device is shared. Its owner adds people here, changes what they may do, and takes it back. */
export function SharedList() {
  const t = useTexts();
  const theme = useTheme();
  const { navigate } = useNavigation();
  const device = useDevice();
  const own = useLoad(() => identify(device), { once: true });
  const list = useSaved(savedShares, () => shareApi.getShares(device), { about: device.kind });
  // What can be shared, and how, depends on what the device is.
  const loading = own.loading || list.loading;
  const isUnread = list.failed && !list.answer;
  const { busy, ask } = useTask();

  // Rows that waited for the device as well are drawn once. They don't wait again for one that can't be read.
  const shares = own.loading && !own.reason ? undefined : list.answer;
  const rows = usersFirst(shares);

  const goOn = (next: (people: Share[]) => void) =>
    ask(async () => {
      const [known] = await Promise.all([shareApi.getShares(device), identify(device)]);
      next(usersFirst(known));
    }, tellFailure);

  const removal = useRemoval(device, list.reload);

  useFirstScreen('SharedList', !loading);
  useLostWrites();

  const top = (
    <>
      <PageTitle>{t('home_shortcut_mobile_common_device_share')}</PageTitle>
      {own.failed && !isUnread && (
        <Card>
          <FailedRow of={own} />
        </Card>
      )}
      {!own.failed && !isUnread && (
        <OwnDeviceCard device={device} info={own.loading ? undefined : own.answer?.info}>
          <Touchable
            onPress={() => goOn(() => navigate('SharePermissions', { purpose: 'showCode' }))}
            elementId="deviceshareTQP_toShareByCode_101001"
            style={styles.code}
          >
            <Icon name="qrCode" size={22} color={theme.primary} />
            <Text size={15} color={theme.primary}>
              {t('deviceshare_qr_code_share')}
            </Text>
          </Touchable>
        </OwnDeviceCard>
      )}
      {!isUnread && (
        <Text size={14} dim role="heading" style={styles.count}>
          {shares
            ? t('share_title_with_count', {
                title: t('share_shareListTitle_component_e5db5d'),
                number: rows.length,
                limit: shares.vasShareMaxCount ?? '',
              })
            : t('share_shareListTitle_component_e5db5d')}
        </Text>
      )}
    </>
  );

  return (
    <Screen noScroll loading={busy || removal.busy}>
      <ListView
        data={rows}
        shows={{ ...list, loading }}
        emptyView={<EmptyView scene="mobileCommonPicNousers" title={t('share_emptyTip_component_e5db5d')} />}
        ListHeaderComponent={top}
        contentContainerStyle={styles.list}
        renderItem={(share, position) => (
          <SharedUserRow
            share={share}
            needsPlan={needsPlan(position, shares)}
            onPress={
              share.accountStatus === 'registered'
                ? () => navigate('SharePermissions', { purpose: 'changeShare', share })
                : undefined
            }
            onRemove={() => removal.remove(share)}
          />
        )}
      />
      <AddButton
        label={t('home_shortcut_mobile_common_device_share')}
        onPress={() => goOn((people) => navigate('EnterAccount', { shares: people }))}
        elementId="deviceshareTQ_nextUserClick_101002"
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  code: { minHeight: 52, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  count: { marginTop: 24, marginBottom: 8, marginHorizontal: pageMargin },
  list: { paddingBottom: 130 },
});
