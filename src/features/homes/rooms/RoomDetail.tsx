/*
 * Shows one room: its name, the devices in it and the devices elsewhere in the home. `useRoom`
 * holds the data and does the moving, sorting, renaming and saving, while this page draws its
 * state and passes its functions on. The devices elsewhere are the rows of the `ListView`;
 * everything above them, with the room's own devices, is its `top`. Until the room is known, only
 * a disabled name row stands there, and the list shows the state of the load.
 */
import { StyleSheet } from 'react-native';
import { useUnsaved } from '../../../core/screen/useUnsaved';
import { Card } from '../../../core/ui/Card';
import { DragRows } from '../../../core/ui/DragRows';
import { SectionTitle } from '../../../core/ui/SectionTitle';
import { Text } from '../../../core/ui/Text';
import { askToLeave } from '../../../device/askToLeave';
import { ListItem } from '../../../device/components/ListItem';
import { ListView } from '../../../device/components/ListView';
import { NameDialog } from '../../../device/components/NameDialog';
import { Screen } from '../../../device/components/Screen';
import { nameOf } from '../../../device/devices/deviceTree';
import { deviceKey } from '../devices/homeDevices';
import { useHomeSave } from '../loadAndSave';
import { useHere, useParams } from '../routes';
import { SaveButton } from '../SaveButton';
import { useTexts } from '../texts';
import { most } from './limits';
import { RoomDeviceRow } from './RoomDeviceRow';
import { splitDevices } from './roomDevices';
import { roomText } from './roomText';
import { useRoom } from './useRoom';

/** The name of a room and what stands in it. */
export function RoomDetail() {
  const t = useTexts();
  const { familyId, roomId = '', roomName } = useHere();
  const { role } = useParams<'FamilyRoomSetting'>();
  // `isFixed` makes the page read-only, and that takes several places together: no rename, no
  // dragging, no move buttons in either list and no save button. A new way to change the room has
  // to ask for it too.
  const room = useRoom(familyId, roomId, role);
  const { busy, save } = useHomeSave();
  useUnsaved(room.isModified, askToLeave);

  // Empty sides before the load keep the counts below working. They are not shown as an empty
  // room, because that text waits for `isKnown`.
  const { here, elsewhere } = room.sides ?? { here: [], elsewhere: [] };
  // A device whose channels are spread over rooms stands in both lists. It is looked for over both
  // together, so that its row on either side knows to show only the parts that are there.
  const split = splitDevices({ here, elsewhere });
  // Counts rows, so a device that is here only in part takes a full place. With a limit of 50,
  // say, the 49th still leaves room for one more and the 50th closes it.
  const isFull = here.length >= most.devices;
  // The name given by the route fills in until the room has one of its own. `||` also passes over
  // an empty name, which `??` would keep.
  const name = roomText(room.name || roomName || '');

  const rename = () =>
    NameDialog.show({
      title: t('roomManager:home_details_set_room_name'),
      name,
      placeholder: t('roomManager:input_placeholder'),
      onConfirm: room.rename,
    });

  // Part of the list and not above it, so that both groups of devices scroll as one page; the
  // `Screen` has `noScroll` for the same reason.
  const top = (
    <>
      <Card style={!room.isKnown && styles.apart}>
        <ListItem
          extra={name}
          disabled={!room.isKnown}
          onPress={room.isFixed ? undefined : rename}
          elementId="roomManagement_roomNameEdit_100008"
        >
          {t('roomManager:home_details_set_room_name')}
        </ListItem>
      </Card>
      {room.isKnown && (
        <>
          <SectionTitle style={styles.heading}>
            {t('roomManager:home_details_set_room_selected_device')}
          </SectionTitle>
          <Card>
            {here.length === 0 && (
              <Text size={14} dim align="center" style={styles.none}>
                {t('roomManager:home_group_create_selected_channels_none')}
              </Text>
            )}
            <DragRows
              rows={here}
              keyOf={deviceKey}
              nameOf={nameOf}
              onOrder={room.sort}
              disabled={room.isFixed}
              renderRow={(device, handle) => (
                <RoomDeviceRow
                  device={device}
                  side="here"
                  isSplit={split.has(deviceKey(device))}
                  isFull={isFull}
                  onMove={room.isFixed ? undefined : room.move}
                  handle={handle}
                />
              )}
            />
          </Card>
          <SectionTitle style={styles.heading}>
            {t('roomManager:home_details_set_room_not_selected_device')}
          </SectionTitle>
        </>
      )}
    </>
  );

  // `shows` gets the room only while it is unknown. Afterwards the list is left to its rows or,
  // with nothing elsewhere, to the empty view.
  return (
    <Screen
      noScroll
      loading={busy}
      header={{
        title: t('roomManager:home_details_set_room'),
        right: !room.isFixed && (
          <SaveButton
            disabled={!room.isModified}
            onPress={() => save(room.save)}
            elementId="roomManagement_roomSettingSave_100007"
          />
        ),
      }}
    >
      <ListView
        data={elsewhere}
        shows={room.isKnown ? undefined : room}
        retryId="roomManagement_getRoomDetailRefresh_100009"
        top={top}
        emptyView={
          <Card>
            <Text size={14} dim align="center" style={styles.none}>
              {t('common_no_devices')}
            </Text>
          </Card>
        }
        contentContainerStyle={styles.page}
        keyExtractor={deviceKey}
        renderItem={(device) => (
          <RoomDeviceRow
            device={device}
            side="elsewhere"
            isSplit={split.has(deviceKey(device))}
            isFull={isFull}
            onMove={room.isFixed ? undefined : room.move}
          />
        )}
      />
    </Screen>
  );
}

/**
 * `apart` makes the gap under the name card while the headings, which bring their own margin of
 * 24, are not there yet.
 */
const styles = StyleSheet.create({
  page: { paddingTop: 12, paddingBottom: 40 },
  apart: { marginBottom: 12 },
  heading: { marginTop: 24 },
  none: { padding: 24 },
});
