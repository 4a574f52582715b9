import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { carryOut } from '../../../core/screen/carryOut';
import { Icon } from '../../../core/ui/Icon';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { useTheme } from '../../../core/ui/theme';
import { pageMargin } from '../../../core/ui/window';
import { Screen } from '../../../device/components/Screen';
import { tell } from '../../../device/failures';
import { homesApi } from '../homesApi';
import { useHomeSave } from '../loadAndSave';
import { useNavigation, useParams } from '../routes';
import { tellAll } from '../tellAll';
import { useTexts } from '../texts';
import { HomeMap, type MapControls } from './HomeMap';
import { dispatch } from './newPlaces';
import { around, world } from './region';
import { SpotCard } from './SpotCard';
import { placeOf } from './savedPlace';
import { usePosition } from './usePosition';
import { useSpot } from './useSpot';

/** Chooses where a home is: the user moves a map under a pin. */
export function ChoosePlace() {
  const t = useTexts();
  const theme = useTheme();
  const { goBack, popTo } = useNavigation();
  const { familyId, place: stored } = useParams<'FamilyMaps'>();
  const map = useRef<MapControls>(null);
  const { position, denied } = usePosition(goBack);
  const { place, lookUp, ...spot } = useSpot(stored, (where) => map.current!.addressOf(where));
  const { busy, save } = useHomeSave(() =>
    familyId === undefined ? popTo('CreateFamily', { place }, { merge: true }) : goBack(),
  );
  const region = stored ?? (position ? around(position) : denied && world);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the phone's first word counts
  useEffect(() => {
    if (position && !stored) lookUp(around(position));
  }, [position]);

  async function placeHome() {
    // One that is still to be created gets its place then.
    if (familyId === undefined || !place) return;
    await carryOut(
      () => homesApi.placeHome(familyId, place),
      async () => {
        const now = placeOf(await homesApi.getHome(familyId));
        return now?.latitude === place.latitude && now.longitude === place.longitude;
      },
      () => {
        dispatch.family.placed(familyId);
        tellAll.homePlaced(familyId, place);
        tell(t('common:saveSuccess'));
      },
    );
  }

  return (
    <Screen
      noScroll
      loading={!position && !denied}
      header={{ title: t('familyManagement:home_details_select_home_location') }}
    >
      <View style={styles.page}>
        {region && <HomeMap ref={map} region={region} onMove={spot.forget} onRest={spot.lookUpSoon} />}
        {position && (
          <View pointerEvents="none" style={styles.middle}>
            <Image
              name="homeIconLocationOnmap"
              fallback={<Icon name="pin" size={44} />}
              fallbackFirst
              style={styles.pin}
            />
          </View>
        )}
        {position && (
          <Touchable
            label={t('familyManagement:my_location')}
            onPress={() => map.current?.moveTo(around(position))}
            style={[styles.back, { backgroundColor: theme.surface }]}
          >
            <Icon name="locate" size={24} color={theme.primary} />
          </Touchable>
        )}
        {denied && (
          <View style={styles.middle}>
            <View style={[StyleSheet.absoluteFill, styles.veil, { backgroundColor: theme.page }]} />
            <Text align="center" style={styles.reason}>
              {denied === 'unable'
                ? t('familyManagement:home_details_no_google_services')
                : t('familyManagement:mobile_common_permission_explain_location')}
            </Text>
          </View>
        )}
      </View>
      <SpotCard
        {...spot}
        denied={denied}
        busy={busy}
        ready={Boolean(position && place)}
        onSave={() => save(placeHome)}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  // Its tip stands on the spot.
  pin: { marginBottom: 32 },
  back: {
    position: 'absolute',
    end: pageMargin,
    bottom: pageMargin,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 2px 8px rgba(0,0,0,0.18)',
  },
  veil: { opacity: 0.85 },
  reason: { paddingHorizontal: 40, lineHeight: 22 },
});
