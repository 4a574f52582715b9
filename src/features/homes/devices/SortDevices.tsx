import { StyleSheet } from 'react-native';
import { host } from '../../../core/bridge/operations';
import { notEmpty } from '../../../core/cloud/requireField';
import { redo } from '../../../core/screen/redo';
import { useEdit } from '../../../core/screen/useEdit';
import { useGoBack } from '../../../core/screen/useGoBack';
import { useUnsaved } from '../../../core/screen/useUnsaved';
import { Card } from '../../../core/ui/Card';
import { DragRows } from '../../../core/ui/DragRows';
import { EmptyView } from '../../../core/ui/EmptyView';
import { PageTitle } from '../../../core/ui/PageTitle';
import { Text } from '../../../core/ui/Text';
import { pageMargin } from '../../../core/ui/window';
import { askToLeave } from '../../../device/askToLeave';
import { ListItem } from '../../../device/components/ListItem';
import { ListView } from '../../../device/components/ListView';
import { PlaceHolder } from '../../../device/components/PlaceHolder';
import { Screen } from '../../../device/components/Screen';
import { nameOf } from '../../../device/devices/deviceTree';
import { tell } from '../../../device/failures';
import { useHomeLoad, useHomeSave } from '../loadAndSave';
import { type HomeDevice, noRoom } from '../records';
import { most } from '../rooms/limits';
import { roomText } from '../rooms/roomText';
import { useHere, useNavigation } from '../routes';
import { SaveButton } from '../SaveButton';
import { useTexts } from '../texts';
import { HomeDeviceRow } from './HomeDeviceRow';
import { deviceKey, loadDevices } from './homeDevices';

/** Puts the devices of a home, or of a room, in the order in which the host app lists them. It alone keeps that. */
export function SortDevices() {
  const t = useTexts();
  const goBack = useGoBack();
  const { getState, pop } = useNavigation();
  const { familyId, roomId, roomName } = useHere();
  const list = useHomeLoad(() => loadDevices(familyId, roomId));
  const { answer } = list;
  const order = useEdit(answer, (own, now) => redo(own, now, deviceKey));
  useUnsaved(order.isEdited, askToLeave);

  const devices = order.value ?? [];
  const tooMany = devices.length > most.sorted;

  /** Home details show the new order, if the user came from there. */
  const leave = () => {
    const { routes } = getState();
    const above = routes.length - 1 - routes.findIndex(({ name }) => name === 'FamilyInfo');
    if (above < routes.length) pop(above);
    else goBack();
  };
  const { busy, save } = useHomeSave(leave);

  async function tellOrder() {
    // The host takes an order also without a connection, and loses it.
    const held = notEmpty(await loadDevices(familyId, roomId));
    await host.updateRoomDeviceList({
      familyId,
      roomId: roomId ?? noRoom,
      devices: order.on(held).map(ordered),
    });
    tell(t('common:saveSuccess'));
  }

  const title = t('allDevice:home_details_order_devices');
  const top = (
    <>
      {roomId && (
        <Card style={styles.room}>
          <ListItem extra={roomText(roomName || devices[0]?.roomName || '')}>
            {t('roomManager:home_details_set_room_name')}
          </ListItem>
        </Card>
      )}
      <Text size={13} dim style={styles.tip}>
        {t(tooMany ? 'allDevice:device_sort_disable_tip' : 'allDevice:home_all_device_long_press_order_tips')}
      </Text>
    </>
  );
  return (
    <Screen
      loading={busy}
      shows={list}
      retryId="allDevice_getDeviceListRefresh_100002"
      title={roomId ? undefined : title}
      noScroll={tooMany}
      header={{
        title,
        right: (
          <SaveButton
            disabled={!order.isEdited}
            onPress={() => save(tellOrder, () => tell(t('familyManagement:save_fail')))}
            elementId="allDevice_deviceSortSave_100003"
          />
        ),
      }}
      scrollViewProps={{ contentContainerStyle: styles.page }}
    >
      {!answer && <PlaceHolder number={5} />}
      {answer?.length === 0 && (
        <EmptyView scene="mobileCommonPicNodevice" title={t('allDevice:common_no_devices')} />
      )}
      {devices.length > 0 && !tooMany && (
        <>
          {top}
          <Card>
            <DragRows
              rows={devices}
              keyOf={deviceKey}
              nameOf={nameOf}
              onOrder={order.change}
              renderRow={(device, handle) => <HomeDeviceRow device={device} handle={handle} />}
            />
          </Card>
        </>
      )}
      {tooMany && (
        <ListView
          data={devices}
          noPull
          ListHeaderComponent={
            <>
              {!roomId && <PageTitle>{title}</PageTitle>}
              {top}
            </>
          }
          contentContainerStyle={styles.page}
          keyExtractor={deviceKey}
          renderItem={(device) => <HomeDeviceRow device={device} handle={false} />}
        />
      )}
    </Screen>
  );
}

const ordered = ({ deviceId = '', productId = '', channelId = '', catalog = '' }: HomeDevice) => ({
  did: deviceId,
  pid: productId,
  cid: channelId,
  catalog,
});

const styles = StyleSheet.create({
  page: { paddingBottom: 40 },
  room: { marginVertical: 12 },
  tip: { marginHorizontal: pageMargin + 4, marginBottom: 10, lineHeight: 18 },
});
