import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLostWrites } from '../../../core/screen/carryOut';
import { useLoad } from '../../../core/screen/useLoad';
import { EmptyView } from '../../../core/ui/EmptyView';
import { HeaderIcon } from '../../../core/ui/HeaderIcon';
import { PageTitle } from '../../../core/ui/PageTitle';
import { Button } from '../../../device/components/Button';
import { ListView } from '../../../device/components/ListView';
import { Screen } from '../../../device/components/Screen';
import { SelectAll } from '../../../device/components/SelectAll';
import { tell } from '../../../device/failures';
import { homesApi } from '../homesApi';
import { useHomeLoad } from '../loadAndSave';
import { most } from '../rooms/limits';
import { useNavigation, useParams } from '../routes';
import { saved } from '../saved';
import { useTexts } from '../texts';
import { HomeDeviceRow } from './HomeDeviceRow';
import { deviceKey, loadDevices } from './homeDevices';

/** Every device of a home. Its owner picks here what moves to another one. */
export function DeviceList() {
  const t = useTexts();
  const { navigate } = useNavigation();
  const { familyId, role } = useParams<'AllDevice'>();
  const list = useHomeLoad((soFar) => loadDevices(familyId, undefined, soFar), saved.devices(familyId));
  const { answer: isOwner } = useLoad(() => homesApi.isOwn(familyId, role), { once: true });
  useLostWrites();
  /** By id, while devices are picked. */
  const [picked, setPicked] = useState<string[]>();
  useFocusEffect(useCallback(() => setPicked(undefined), []));

  const devices = list.answer ?? [];
  const movable = devices.filter(({ supportFamilyDeviceTransfer }) => supportFamilyDeviceTransfer);
  /** Those that are still there, in the order in which they were picked. */
  const chosen = (picked ?? []).flatMap((id) => movable.filter(({ deviceId }) => deviceId === id));
  const rows = picked ? movable : devices;
  const [pick] = useState(
    () => (id: string) =>
      setPicked((ids = []) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id])),
  );

  const move = () =>
    navigate('HomeSelect', {
      currentFamilyId: familyId,
      devices: chosen.map(({ productId, deviceId, deviceType }) => ({ productId, deviceId, deviceType })),
    });

  const sort = () => {
    if (devices.length > most.sorted) tell(t('allDevice:device_sort_disable_tip'));
    else navigate('DeviceSort', { familyId });
  };

  const title = t('familyManagement:home_details_all_devices');
  const tools = (
    <>
      {isOwner && (
        <HeaderIcon
          icon="moveTo"
          size={22}
          label={t('allDevice:allDevicesStr2')}
          dimmed={devices.length === 0}
          onPress={devices.length > 0 ? () => setPicked([]) : undefined}
          elementId="allDevice_changeMode_100005"
        />
      )}
      <HeaderIcon
        icon="sort"
        size={22}
        label={t('allDevice:home_details_order_devices')}
        dimmed={devices.length < 2 || devices.length > most.sorted}
        onPress={devices.length > 1 ? sort : undefined}
        elementId={
          devices.length > most.sorted
            ? 'allDevice_disableSord_sortDevice_100009'
            : 'allDevice_sortDevice_100001'
        }
      />
    </>
  );
  const picking = picked && {
    noBack: true,
    left: (
      <HeaderIcon
        icon="close"
        size={22}
        label={t('component:cancel')}
        onPress={() => setPicked(undefined)}
        elementId="allDevice_exitSelectMode_100007"
      />
    ),
    right: (
      <SelectAll
        chosen={chosen.length}
        of={movable.length}
        onPress={() => setPicked(chosen.length > 0 ? [] : movable.map(({ deviceId = '' }) => deviceId))}
        elementId="allDevice_selectAllDevices_100006"
      />
    ),
  };

  return (
    <Screen
      noScroll
      title={title}
      header={{ right: tools, ...picking }}
      foot={
        picked &&
        movable.length > 0 && (
          <Button disabled={chosen.length === 0} onPress={move} elementId="allDevice_moveToOtherHome_100008">
            {t('allDevice:allDevicesStr2')}
          </Button>
        )
      }
    >
      <ListView
        data={rows}
        shows={list}
        noPull={picked !== undefined}
        retryId="allDevice_getDeviceListRefresh_100002"
        ListHeaderComponent={
          <PageTitle note={rows.length < devices.length ? t('allDevice:allDevicesStr1') : undefined}>
            {title}
          </PageTitle>
        }
        emptyView={<EmptyView scene="mobileCommonPicNodevice" title={t('allDevice:common_no_devices')} />}
        contentContainerStyle={styles.list}
        keyExtractor={deviceKey}
        renderItem={(device) => (
          <HomeDeviceRow
            device={device}
            choice={picked && (picked.includes(device.deviceId ?? '') ? 'chosen' : 'free')}
            onPress={pick}
          />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 40 },
});
