import { useLostWrites } from '../../../core/screen/carryOut';
import { Card } from '../../../core/ui/Card';
import { EmptyView } from '../../../core/ui/EmptyView';
import { Text } from '../../../core/ui/Text';
import { askToLeave } from '../../../device/askToLeave';
import { ListItem } from '../../../device/components/ListItem';
import { PlaceHolder } from '../../../device/components/PlaceHolder';
import { Screen } from '../../../device/components/Screen';
import { homesApi } from '../homesApi';
import { useHomeLoad } from '../loadAndSave';
import { hasId } from '../records';
import { useNavigation, useParams } from '../routes';
import { useTexts } from '../texts';

/** To which of the user's own homes devices move. */
export function ChooseHome() {
  const t = useTexts();
  const { navigate, goBack } = useNavigation();
  const { currentFamilyId, devices } = useParams<'HomeSelect'>();
  useLostWrites();
  const list = useHomeLoad(homesApi.getOwnHomes);
  const { answer } = list;
  const homes = answer?.filter(({ familyId }) => !hasId([currentFamilyId], familyId)) ?? [];
  return (
    <Screen
      title={t('allDevice:allDevicesStr3')}
      shows={list}
      retryId="homeSelect_homeListRefresh_100001"
      header={{
        onBack: () =>
          askToLeave(goBack, {
            cancelId: 'homeSelect_cancelExit_100003',
            confirmId: 'homeSelect_confirmExit_100004',
          }),
      }}
    >
      {!answer && <PlaceHolder number={3} />}
      {answer && homes.length === 0 && (
        <EmptyView scene="noneRoom" title={t('roomManager:home_details_home_manage_null')} />
      )}
      <Card>
        {homes.map(({ familyId, name }) => (
          <ListItem
            key={familyId}
            onPress={() => navigate('RoomSelect', { devices, currentFamilyId, familyId })}
            elementId="homeSelect_selectHome_100002"
          >
            <Text numberOfLines={2}>{name}</Text>
          </ListItem>
        ))}
      </Card>
    </Screen>
  );
}
