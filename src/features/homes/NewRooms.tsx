import { StyleSheet, View } from 'react-native';
import { Card } from '../../core/ui/Card';
import { Icon } from '../../core/ui/Icon';
import { SectionTitle } from '../../core/ui/SectionTitle';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { FailedRow } from '../../device/components/FailedRow';
import { ListItem } from '../../device/components/ListItem';
import { NameDialog } from '../../device/components/NameDialog';
import { Tick } from '../../device/components/Tick';
import { roomText } from './rooms/roomText';
import { useTexts } from './texts';
import type { NewRoomChoice } from './useNewRooms';

/** The rooms of a new home, to be ticked. */
export function NewRooms({ rooms, isFull, toggle, add, usual }: NewRoomChoice) {
  const t = useTexts();
  const theme = useTheme();

  const askName = () =>
    NameDialog.show({
      title: t('roomManager:home_details_set_room_name'),
      placeholder: t('familyManagement:mobile_common_plz_input'),
      confirmText: t('createFamily:confirm'),
      onConfirm: add,
    });

  return (
    <View>
      <SectionTitle>{t('familyManagement:home_details_room_manage')}</SectionTitle>
      <Card>
        {rooms.map((room) => {
          const closed = isFull && !room.ticked;
          return (
            <ListItem
              key={room.id}
              role="checkbox"
              aria-checked={room.ticked}
              picture={<Tick chosen={room.ticked} />}
              disabled={closed}
              onPress={() => toggle(room)}
              noArrow
              elementId="createFamily_roomSelect_100003"
              style={closed && styles.closed}
            >
              <Text numberOfLines={2}>{roomText(room.name)}</Text>
            </ListItem>
          );
        })}
        {usual.failed && <FailedRow of={usual} />}
        <ListItem
          picture={<Icon name="plus" size={21} color={theme.primary} />}
          loading={usual.loading}
          onPress={askName}
          noArrow
          elementId="createFamily_roomAdd_100004"
          testID="create_room"
        >
          <Text color={theme.primary}>{t('roomManager:home_details_add_room_title')}</Text>
        </ListItem>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({ closed: { opacity: 0.5 } });
