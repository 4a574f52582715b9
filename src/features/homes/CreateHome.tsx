import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { carryOut } from '../../core/screen/carryOut';
import { textFor } from '../../core/screen/failures';
import { useFinish } from '../../core/screen/useFinish';
import { useUnsaved } from '../../core/screen/useUnsaved';
import { Card } from '../../core/ui/Card';
import { askToLeave } from '../../device/askToLeave';
import { Button } from '../../device/components/Button';
import { ListItem } from '../../device/components/ListItem';
import { NameDialog } from '../../device/components/NameDialog';
import { Screen } from '../../device/components/Screen';
import { tell, tellFailure } from '../../device/failures';
import { homesApi } from './homesApi';
import { NewRooms } from './NewRooms';
import { dispatch } from './places/newPlaces';
import { hasId } from './records';
import { useNavigation, useParams } from './routes';
import { tellAll } from './tellAll';
import { useTexts } from './texts';
import { useNewRooms } from './useNewRooms';

const refusals = {
  ERR_CREATE_FAMILY_MAX_LIMIT: 'familyManagement:home_manage_create_upper_limit_reached',
} as const;

/** A new home of the user's own: its name, and if they like its place and rooms. */
export function CreateHome() {
  const t = useTexts();
  const { navigate } = useNavigation();
  const { others = [], place } = useParams<'CreateFamily'>();
  const [name, setName] = useState('');
  const rooms = useNewRooms();
  const { busy, finish } = useFinish();
  useUnsaved(Boolean(name || place || rooms.hasOwn), askToLeave);

  async function find() {
    const families = await homesApi.getOwnHomes();
    const made = families.find((home) => home.name === name && !hasId(others, home.familyId));
    return made && homesApi.getHome(made.familyId);
  }

  const create = () => {
    const home = { name, rooms: rooms.chosen, place };
    return finish(
      () =>
        carryOut(
          () => homesApi.createHome(home),
          find,
          ({ familyId, rooms }) => {
            tellAll.homeCreated({ familyId, name, rooms });
            if (place) dispatch.family.placed(familyId);
            tell(t('createFamily:home_details_add_room_suc_toast'));
          },
          home,
        ),
      (reason) =>
        tellFailure(reason, t(textFor(reason, refusals, 'createFamily:home_details_add_room_fail_toast'))),
    );
  };

  const editName = () =>
    NameDialog.show({
      title: t('familyManagement:home_details_home_name'),
      name,
      placeholder: t('familyManagement:mobile_common_plz_input'),
      confirmText: t('createFamily:confirm'),
      onConfirm: setName,
    });

  return (
    <Screen
      loading={busy}
      title={t('createFamily:home_manage_create_new_home')}
      foot={
        <Button onPress={create} disabled={!name} elementId="createFamily_createFamily_100005">
          {t('common_complete')}
        </Button>
      }
    >
      <View style={styles.cards}>
        <Card>
          <ListItem
            extra={name || t('familyManagement:mobile_common_plz_input')}
            onPress={editName}
            elementId="createFamily_nameEdit_100001"
          >
            {t('familyManagement:home_details_home_name')}
          </ListItem>
          <ListItem
            extra={place?.address || t('familyManagement:go_to_setting')}
            onPress={() => navigate('FamilyMaps', { place })}
            elementId="createFamily_locationEdit_100002"
          >
            {t('familyManagement:home_details_home_location')}
          </ListItem>
        </Card>
        <NewRooms {...rooms} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ cards: { gap: 20, paddingBottom: 24 } });
