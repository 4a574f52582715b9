import { StyleSheet } from 'react-native';
import { useLostWrites } from '../../../core/screen/carryOut';
import { Card } from '../../../core/ui/Card';
import { EmptyView } from '../../../core/ui/EmptyView';
import { HeaderIcon } from '../../../core/ui/HeaderIcon';
import { Text } from '../../../core/ui/Text';
import { AddButton } from '../../../device/components/AddButton';
import { ListItem } from '../../../device/components/ListItem';
import { PlaceHolder } from '../../../device/components/PlaceHolder';
import { Screen } from '../../../device/components/Screen';
import { tell } from '../../../device/failures';
import { homesApi, roomsApi } from '../homesApi';
import { useHomeLoad } from '../loadAndSave';
import { useHere, useNavigation, useParams } from '../routes';
import { saved } from '../saved';
import { useTexts } from '../texts';
import { most } from './limits';
import { roomText } from './roomText';

/** The rooms of a home. Its owner changes them; a member puts the devices in them in order. */
export function RoomList() {
  const t = useTexts();
  const { navigate } = useNavigation();
  const { familyId } = useHere();
  const { role } = useParams<'FamilyRoomManager'>();
  const list = useHomeLoad(async () => {
    const [rooms, isOwner] = await Promise.all([roomsApi.getRooms(familyId), homesApi.isOwn(familyId, role)]);
    return { rooms, isOwner };
  }, saved.rooms(familyId));
  const { answer } = list;
  useLostWrites();

  const { rooms = [], isOwner = false } = answer ?? {};
  const add = () => {
    if (rooms.length >= most.rooms) tell(t('roomManager:home_details_add_room_upper_limit'));
    else navigate('FamilyRoomAdd', { familyId, others: rooms.map(({ roomId }) => roomId) });
  };

  return (
    <Screen
      shows={list}
      retryId="roomManagement_roomListRefresh_100004"
      title={t('familyManagement:home_details_room_manage')}
      header={{
        right: isOwner && (
          <HeaderIcon
            icon="edit"
            size={22}
            label={t('roomManager:edit')}
            dimmed={rooms.length === 0}
            disabled={rooms.length === 0}
            onPress={() => navigate('FamilyRoomEdit', { familyId })}
            elementId="roomManagement_roomEdit_100001"
          />
        ),
      }}
      scrollViewProps={{ contentContainerStyle: styles.page }}
      over={
        isOwner && (
          <AddButton
            label={t('roomManager:home_details_add_room_title')}
            onPress={add}
            elementId="roomManagement_roomAdd_100003"
          />
        )
      }
    >
      {!answer && <PlaceHolder number={3} />}
      {answer && rooms.length === 0 && (
        <EmptyView scene="noneRoom" title={t('roomManager:home_details_room_manage_null')} />
      )}
      <Card>
        {rooms.map(({ roomId, name }) => (
          <ListItem
            key={roomId}
            onPress={() =>
              isOwner
                ? navigate('FamilyRoomSetting', { familyId, role: 'owner', roomId, roomName: name })
                : navigate('DeviceSort', { familyId, roomId, roomName: name })
            }
            elementId="roomManagement_roomSetting_100002"
          >
            <Text numberOfLines={2}>{roomText(name)}</Text>
          </ListItem>
        ))}
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 130 } });
