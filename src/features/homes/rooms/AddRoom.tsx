/*
 * Lets the user name a new room, by typing or by tapping one of the usual names. Both ways write
 * into the same entry, and `recordedAs` makes of its text the name that is sent. Confirming checks
 * the entry first and then hands `createRoom` to `save`. The usual names are only a help: when
 * they fail to load, a row below the card tells so and the field still works.
 */
import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../../core/screen/useLoad';
import { Card } from '../../../core/ui/Card';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { useTheme } from '../../../core/ui/theme';
import { pageMargin } from '../../../core/ui/window';
import { Button } from '../../../device/components/Button';
import { FailedRow } from '../../../device/components/FailedRow';
import { NameInput } from '../../../device/components/NameInput';
import { Screen } from '../../../device/components/Screen';
import { useName } from '../../../device/components/useName';
import { homesApi } from '../homesApi';
import { useHomeSave } from '../loadAndSave';
import { useParams } from '../routes';
import { useTexts } from '../texts';
import { createRoom, tellNotCreated } from './createRoom';
import { recordedAs, roomText } from './roomText';

/** Names a new room. The cloud knows what rooms are mostly called. */
export function AddRoom() {
  const t = useTexts();
  const theme = useTheme();
  const { familyId, others } = useParams<'FamilyRoomAdd'>();
  // In the list of suggestions below, `usual` is one shown name and hides this load; the failed
  // row after it means the load again.
  const usual = useLoad(() => homesApi.getRoomNames('createRoom'), { once: true });
  // Without an answer the list is empty, so `recordedAs` and the suggestions need no case of their
  // own.
  const { answer: usualNames = [] } = usual;
  const entry = useName('place');
  const { busy, save } = useHomeSave();
  // A tapped suggestion puts its `roomText` into the field, not the cloud's own wording, so the
  // entry is matched here against the names as they were loaded. The button and the keyboard's
  // submit both go by this result, and `createRoom` gets it in place of the typed text.
  const name = recordedAs(entry.name, usualNames);

  // An entry that is not right ends here, before `save` is called. The creation is passed as a
  // function, so that no request starts until `save` runs it.
  const create = () => entry.isRight() && save(() => createRoom(familyId, name, others), tellNotCreated);

  return (
    <Screen
      title={t('roomManager:home_details_add_room_title')}
      foot={
        <Button
          onPress={create}
          busy={busy}
          disabled={!name}
          elementId="roomManagement_createRoomDone_100011"
        >
          {t('component:confirm')}
        </Button>
      }
    >
      <Card style={styles.card}>
        <Text size={14} dim>
          {t('roomManager:home_details_set_room_name')}
        </Text>
        <NameInput
          {...entry.field}
          placeholder={t('roomManager:input_placeholder')}
          aria-label={t('roomManager:home_details_set_room_name')}
          onSubmitEditing={name ? create : undefined}
        />
        <View style={styles.names}>
          {usualNames.map(roomText).map((usual) => (
            <Touchable
              key={usual}
              throttle={false}
              onPress={() => entry.field.onChangeText(usual)}
              elementId="roomManagement_createNewRoom_100010"
              style={[styles.name, { borderColor: usual === entry.name ? theme.primary : theme.outline }]}
            >
              <Text size={14} align="center" color={usual === entry.name ? theme.primary : theme.subText}>
                {usual}
              </Text>
            </Touchable>
          ))}
        </View>
      </Card>
      {usual.failed && (
        <Card style={styles.unread}>
          <FailedRow of={usual} />
        </Card>
      )}
    </Screen>
  );
}

/**
 * With a basis of 45% two names share a line and a third wraps: in 300 px two take 270 and the gap
 * 10. They grow to fill what is left, so an odd last name gets the whole line.
 */
const styles = StyleSheet.create({
  card: { padding: 16, gap: 12 },
  unread: { marginVertical: pageMargin },
  names: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  name: {
    flexGrow: 1,
    flexBasis: '45%',
    minHeight: 44,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    paddingHorizontal: 6,
    paddingVertical: 8,
  },
});
