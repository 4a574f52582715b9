/*
 * Shows the rooms of a home as rows that can be dragged into another order or removed. Both
 * actions only change the local edit that lies over the loaded list; the cloud learns of them when
 * the user saves. `arrange` then reads the rooms again, puts the edit on that fresh list, sends
 * the order together with the removed ids, and tells the rest of the app.
 */
import { StyleSheet, View } from 'react-native';
import { notEmpty } from '../../../core/cloud/requireField';
import { carryOut } from '../../../core/screen/carryOut';
import { redo } from '../../../core/screen/redo';
import { useEdit } from '../../../core/screen/useEdit';
import { useUnsaved } from '../../../core/screen/useUnsaved';
import { Card } from '../../../core/ui/Card';
import { DragRows } from '../../../core/ui/DragRows';
import { EmptyView } from '../../../core/ui/EmptyView';
import { Icon } from '../../../core/ui/Icon';
import { Touchable } from '../../../core/ui/Touchable';
import { useTheme } from '../../../core/ui/theme';
import { askToLeave } from '../../../device/askToLeave';
import { Dialog } from '../../../device/components/Dialog';
import { ListItem } from '../../../device/components/ListItem';
import { PlaceHolder } from '../../../device/components/PlaceHolder';
import { Screen } from '../../../device/components/Screen';
import { tell } from '../../../device/failures';
import { roomsApi } from '../homesApi';
import { useHomeLoad, useHomeSave } from '../loadAndSave';
import type { Room } from '../records';
import { useParams } from '../routes';
import { SaveButton } from '../SaveButton';
import { tellAll } from '../tellAll';
import { useTexts } from '../texts';
import { most } from './limits';
import { roomText } from './roomText';

/** Puts the rooms of a home in order, and takes rooms away. */
export function EditRoomList() {
  const t = useTexts();
  const theme = useTheme();
  const { familyId } = useParams<'FamilyRoomEdit'>();
  const list = useHomeLoad(() => roomsApi.getRooms(familyId));
  const { answer, reload } = list;
  const { busy, save } = useHomeSave();
  // Rooms are matched by id, because another load brings new objects for the same rooms.
  const edit = useEdit(answer, (own, now) => redo(own, now, idOf));
  // Empty before the load as well as for a home without rooms, which is why the page looks at
  // `answer` to tell a placeholder from the empty view. The delete button compares objects, so the
  // rows have to be those of this very list.
  const rooms = edit.value ?? [];
  useUnsaved(edit.isEdited, askToLeave);

  // The rooms may have changed elsewhere since the page was loaded. Sending the order seen on
  // screen would pass over a room that was added meanwhile, so the edit is applied to what the
  // cloud holds now.
  async function arrange() {
    const held = notEmpty(await roomsApi.getRooms(familyId));
    const sorted = edit.on(held);
    // Counted after the merge, since the fresh list can hold more rooms than the user saw.
    if (sorted.length > most.rooms) {
      Dialog.show({ content: t('roomManager:home_details_room_manage_upper_limit_popup'), noCancel: true });
      // Some of the rooms may be new to the user.
      await reload();
      // Ends the save before anything was arranged.
      return false;
    }
    // Held rooms 1, 2, 3 with 2 removed and 3 dragged to the top give `ids` 3, 1 and `gone` 2.
    const ids = sorted.map(idOf);
    const gone = held.map(idOf).filter((id) => !ids.includes(id));
    // The second function answers whether the wanted order is already in the cloud, by reading the
    // rooms once more. Joined to text, "3,1" has to match in order and in number, while an id
    // counts the same as a number or as a text.
    return carryOut(
      () => roomsApi.arrangeRooms(familyId, ids, gone),
      async () => (await roomsApi.getRooms(familyId)).map(idOf).join() === ids.join(),
      () => {
        // Gets the list as it was found and as it was left, both from this save and not from the
        // page's older load.
        tellAll.roomsArranged(familyId, { found: held, left: sorted }, gone);
        tell(t('common:saveSuccess'));
      },
    );
  }

  return (
    <Screen
      loading={busy}
      shows={list}
      header={{
        title: t('familyManagement:home_details_room_manage'),
        right: (
          <SaveButton
            disabled={!edit.isEdited}
            onPress={() => save(arrange)}
            elementId="roomManagement_roomEditSave_100005"
          />
        ),
      }}
      scrollViewProps={{ contentContainerStyle: styles.page }}
    >
      {!answer && <PlaceHolder number={3} />}
      {answer && rooms.length === 0 && (
        <EmptyView scene="noneRoom" title={t('roomManager:home_details_room_manage_null')} />
      )}
      <Card>
        <DragRows
          rows={rooms}
          keyOf={({ roomId }) => String(roomId)}
          nameOf={({ name }) => roomText(name)}
          onOrder={edit.change}
          renderRow={(room, handle) => (
            <ListItem
              picture={
                <Touchable
                  label={t('roomManager:delete', { name: roomText(room.name) })}
                  throttle={false}
                  onPress={() => edit.change(rooms.filter((other) => other !== room))}
                  elementId="roomManagement_roomDelete_100006"
                  hitSlop={10}
                >
                  <Icon name="remove" size={22} color={[theme.danger]} />
                </Touchable>
              }
              extra={<View style={styles.handle}>{handle}</View>}
            >
              {roomText(room.name)}
            </ListItem>
          )}
        />
      </Card>
    </Screen>
  );
}

/**
 * Hands on the id as it came, number or text, for that is how it goes back to the cloud.
 */
const idOf = ({ roomId }: Room) => roomId;

const styles = StyleSheet.create({
  page: { paddingTop: 12, paddingBottom: 40 },
  // It has a margin of its own, in place of the row's.
  handle: { alignSelf: 'stretch', flexDirection: 'row', marginEnd: -16 },
});
