import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { carryOut } from '../../../core/screen/carryOut';
import { flagOf, textFor } from '../../../core/screen/failures';
import { useFinish } from '../../../core/screen/useFinish';
import { useMoveOn } from '../../../core/screen/useMoveOn';
import { Card } from '../../../core/ui/Card';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { useTheme } from '../../../core/ui/theme';
import { Button } from '../../../device/components/Button';
import { ListItem } from '../../../device/components/ListItem';
import { NameDialog } from '../../../device/components/NameDialog';
import { PlaceHolder } from '../../../device/components/PlaceHolder';
import { Screen } from '../../../device/components/Screen';
import { Tick } from '../../../device/components/Tick';
import { tell, tellFailure } from '../../../device/failures';
import { homeDevicesApi, roomsApi } from '../homesApi';
import { useHomeLoad } from '../loadAndSave';
import { type Id, type Move, noRoom } from '../records';
import { createRoom, tellNotCreated } from '../rooms/createRoom';
import { roomText } from '../rooms/roomText';
import { useNavigation, useParams } from '../routes';
import { saved } from '../saved';
import { tellAll } from '../tellAll';
import { useTexts } from '../texts';
import { loadDevices } from './homeDevices';

const refusals = {
  ERR_DEVICE_REMOVED: 'allDevice:allDevicesStr9',
  ERR_FAMILY_NOT_EXIST: 'familyManagement:home_manage_join_home_not_exist_toast',
  ERR_FAMILY_ROOM_REMOVED: 'allDevice:allDevicesStr10',
} as const;

/** The last step of a move: into which room, an old one, a new one or none. */
export function ChooseRoom() {
  const t = useTexts();
  const theme = useTheme();
  const { pop } = useNavigation();
  const moveOn = useMoveOn();
  const { familyId, currentFamilyId, devices } = useParams<'RoomSelect'>();
  const list = useHomeLoad(async () => ({ rooms: await roomsApi.getRooms(familyId) }), saved.rooms(familyId));
  const { answer, reload } = list;
  const { busy, finish } = useFinish(() => pop(2));
  const [pressed, setPressed] = useState<Id>();

  const rooms = [{ roomId: noRoom as Id, name: t('allDevice:allDevicesStr5') }, ...(answer?.rooms ?? [])];
  // A room may have gone since it was chosen.
  const chosen = rooms.find(({ roomId }) => roomId === pressed)?.roomId;

  const move = (targetFamilyRoomId: Id) => {
    const order: Move = { currentFamilyId, targetFamilyId: familyId, targetFamilyRoomId, devices };
    return finish(
      () =>
        carryOut(
          () => homeDevicesApi.moveDevices(order),
          () => haveArrived(order),
          () => {
            tellAll.devicesMoved(order);
            tell(t('allDevice:allDevicesStr8'));
          },
          order,
        ),
      (reason) => {
        tellFailure(reason, t(textFor(reason, refusals, 'allDevice:allDevicesStr11')));
        const flag = flagOf(reason);
        if (flag === 'ERR_DEVICE_REMOVED') moveOn(() => pop(2));
        if (flag === 'ERR_FAMILY_NOT_EXIST') moveOn(() => pop(1));
        if (flag === 'ERR_FAMILY_ROOM_REMOVED') return reload();
      },
    );
  };

  const addRoom = () => {
    const others = rooms.map(({ roomId }) => roomId);
    NameDialog.show({
      title: t('roomManager:home_details_set_room_name'),
      placeholder: t('familyManagement:mobile_common_plz_input'),
      confirmText: t('createFamily:confirm'),
      cancelId: 'roomSelect_hideRoomCreateModal_100006',
      confirmId: 'roomSelect_confirmCreateRoom_100007',
      onConfirm: (name) => createRoom(familyId, name, others, { newRoomNeedToBePlacedFirst: true }),
      onFailure: tellNotCreated,
    });
  };

  return (
    <Screen
      loading={busy}
      shows={list}
      retryId="roomSelect_roomListRefresh_100004"
      title={t('allDevice:allDevicesStr4')}
      foot={
        answer && (
          <Button
            disabled={chosen === undefined}
            onPress={() => chosen !== undefined && move(chosen)}
            elementId="roomSelect_moveDevices_100005"
          >
            {t('allDevice:allDevicesStr6')}
          </Button>
        )
      }
      scrollViewProps={{ contentContainerStyle: styles.page }}
    >
      {!answer && <PlaceHolder number={3} />}
      {answer && (
        <Card role="radiogroup">
          {rooms.map(({ roomId, name }) => (
            <ListItem
              key={roomId}
              role="radio"
              aria-checked={roomId === chosen}
              picture={<Tick chosen={roomId === chosen} />}
              noArrow
              throttle={false}
              onPress={() => setPressed(roomId)}
              elementId={
                roomId === noRoom ? 'roomSelect_selectDefaultRoom_100001' : 'roomSelect_selectRoom_100003'
              }
            >
              <Text numberOfLines={2}>{roomText(name)}</Text>
            </ListItem>
          ))}
          <ListItem
            picture={<Icon name="plus" size={21} color={theme.primary} />}
            noArrow
            onPress={addRoom}
            elementId="roomSelect_createNewRoom_100002"
          >
            <Text color={theme.primary}>{t('allDevice:allDevicesStr7')}</Text>
          </ListItem>
        </Card>
      )}
    </Screen>
  );
}

async function haveArrived({ targetFamilyId, devices }: Move) {
  const there = await loadDevices(targetFamilyId);
  return devices.every((device) => there.some(({ deviceId }) => deviceId === device.deviceId));
}

const styles = StyleSheet.create({ page: { paddingBottom: 40 } });
