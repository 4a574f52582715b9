import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { leftToRight } from '../../core/language/leftToRight';
import { carryOut } from '../../core/screen/carryOut';
import { useFinish } from '../../core/screen/useFinish';
import { useLoad } from '../../core/screen/useLoad';
import { EmptyView } from '../../core/ui/EmptyView';
import { PageTitle } from '../../core/ui/PageTitle';
import { accountText } from '../../device/accounts/account';
import { Button } from '../../device/components/Button';
import { Dialog } from '../../device/components/Dialog';
import { ListView } from '../../device/components/ListView';
import { Screen } from '../../device/components/Screen';
import { SelectAll } from '../../device/components/SelectAll';
import { DeviceTreeRow } from '../../device/devices/DeviceTreeRow';
import { partsOf } from '../../device/devices/deviceTree';
import { tell, tellFailure } from '../../device/failures';
import { useNavigation, useParams } from './routes';
import { temporaryApi } from './shareApi';
import { useTexts } from './texts';

/** The last step of a temporary share: which devices, and a word of warning. */
export function SelectDevices() {
  const t = useTexts();
  const { popTo } = useNavigation();
  const { account } = useParams<'SelectDevices'>();
  const list = useLoad(() => temporaryApi.getDevices(account), { forgets: true });
  const { answer: others } = useLoad(temporaryApi.getShares, { once: true });
  const { busy, finish } = useFinish(() => popTo('TemporaryShare'));
  /** By id, in the order in which they were picked. */
  const [picked, setPicked] = useState<string[]>([]);

  const devices = list.answer?.deviceList ?? [];
  const selectable = devices.filter(({ supportSelect }) => supportSelect);
  /** Those that are still there. */
  const chosen = picked.flatMap((id) => selectable.filter(({ deviceId }) => deviceId === id));

  const toggle = (id: string) =>
    setPicked(picked.includes(id) ? picked.filter((other) => other !== id) : [...picked, id]);

  async function isShared() {
    const known = others?.map(({ inviteId }) => inviteId);
    const shares = await temporaryApi.getShares();
    return shares.some((one) => one.account === account.account && known?.includes(one.inviteId) === false);
  }

  const share = () =>
    finish(
      () =>
        carryOut(
          () => temporaryApi.addShare(account, chosen),
          isShared,
          () => tell(t('share.invited')),
          chosen.map(({ deviceId }) => deviceId),
        ),
      (reason) => tellFailure(reason, t('share:inviteFailed')),
      () =>
        Dialog.confirmed({
          content: t('user_tool_temporary_share_add_confirm_popup', {
            account: leftToRight(accountText(account)),
          }),
          cancelId: 'selectDevices_cancelShare_100004',
          confirmId: 'selectDevices_confirmShare_100005',
        }),
    );

  const selectAll = (
    <SelectAll
      chosen={chosen.length}
      of={selectable.length}
      onPress={() => setPicked(chosen.length > 0 ? [] : selectable.map(({ deviceId = '' }) => deviceId))}
      elementId="selectDevices_selectAll_100001"
    />
  );

  return (
    <Screen
      noScroll
      loading={busy}
      header={{ right: selectAll }}
      foot={
        !list.failed && (
          <Button
            onPress={share}
            disabled={chosen.length === 0}
            elementId="selectDevices_doneButtonClick_100003"
          >
            {t('common_complete')}
          </Button>
        )
      }
    >
      <ListView
        data={devices}
        shows={list}
        noPull
        retryText={t('component:refresh')}
        retryId="selectDevices_refreshDeviceList_100002"
        emptyView={<EmptyView scene="mobileCommonPicNodevice" title={t('common_no_devices')} />}
        ListHeaderComponent={<PageTitle>{t('add_device_iot_type_title')}</PageTitle>}
        contentContainerStyle={styles.list}
        keyExtractor={(device, index) => device.deviceId ?? String(index)}
        renderItem={(device) => {
          const { deviceId = '', supportSelect } = device;
          return (
            <DeviceTreeRow
              device={device}
              parts={partsOf(device)}
              choice={picked.includes(deviceId) ? 'chosen' : supportSelect ? 'free' : 'closed'}
              onPress={() => toggle(deviceId)}
              elementId="temporaryShare_childDeviceShow_100001"
              foldId="temporaryShare_childDeviceShow_100004"
            />
          );
        }}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 40 } });
