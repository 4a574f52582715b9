import { StyleSheet, View } from 'react-native';
import { useLostWrites } from '../../core/screen/carryOut';
import { useBackKeyLeaves } from '../../core/screen/useBackKeyLeaves';
import { Card } from '../../core/ui/Card';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { ListItem } from '../../device/components/ListItem';
import { PlaceHolder } from '../../device/components/PlaceHolder';
import { Screen } from '../../device/components/Screen';
import { homesApi } from './homesApi';
import { useHomeLoad } from './loadAndSave';
import { HomeMembers } from './members/HomeMembers';
import { placeOf } from './places/savedPlace';
import { useHere, useNavigation } from './routes';
import { SharedHomeMark } from './SharedHomeMark';
import { saved } from './saved';
import { useTexts } from './texts';
import { useEndHome } from './useEndHome';

/** One home: its owner keeps it in order here, its members see it as it is. */
export function HomeDetail() {
  const t = useTexts();
  const theme = useTheme();
  const { navigate } = useNavigation();
  const opened = useHere();
  const details = useHomeLoad(() => homesApi.getHome(opened.familyId), saved.home(opened.familyId));
  const { answer: home } = details;
  const { familyId } = home ?? opened;
  const { busy, end } = useEndHome();
  useBackKeyLeaves();
  useLostWrites();

  const role = home?.requestUserRole;
  /** Only an owner changes a home, and nobody before it is known who that is. */
  const own = role === 'owner' ? home : undefined;
  const place = home?.location?.address;
  return (
    <Screen
      loading={busy}
      shows={details}
      title={t('familyManagement:homepage_home_mode_my_home')}
      mark={role === 'member' && <SharedHomeMark />}
      scrollViewProps={{ contentContainerStyle: styles.page }}
    >
      <View style={styles.cards}>
        <Card>
          <ListItem
            extra={home?.name}
            loading={!home}
            onPress={own ? () => navigate('FamilyNameEdit', { home: own }) : undefined}
            elementId="familyManagement_familyNameEdit_100004"
          >
            {t('familyManagement:home_details_home_name')}
          </ListItem>
          {(!home || own || place) && (
            <ListItem
              extra={place || t('familyManagement:go_to_setting')}
              loading={!home}
              onPress={own ? () => navigate('FamilyMaps', { familyId, place: placeOf(own) }) : undefined}
              elementId="familyManagement_familyLocationSetup_100005"
            >
              {t('familyManagement:home_details_home_location')}
            </ListItem>
          )}
          <ListItem
            onPress={() => navigate('FamilyRoomManager', { familyId, role })}
            elementId="familyManagement_roomManagement_100006"
          >
            {t('familyManagement:home_details_room_manage')}
          </ListItem>
          <ListItem
            onPress={() => navigate('AllDevice', { familyId, role })}
            elementId="familyManagement_allDevices_100007"
          >
            {t('familyManagement:home_details_all_devices')}
          </ListItem>
        </Card>
        {home ? <HomeMembers {...home} /> : <PlaceHolder />}
        {home && !own?.isRequestUserDefaultFamily && (
          <Card onPress={() => end(home)} elementId="familyManagement_deleteFamily_100010" style={styles.end}>
            <Text color={theme.danger} align="center">
              {own
                ? t('familyManagement:home_details_delete_home_button')
                : t('familyManagement:home_manage_member_exit_home_button')}
            </Text>
          </Card>
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 40 },
  cards: { gap: 20 },
  end: { minHeight: 54, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 12 },
});
