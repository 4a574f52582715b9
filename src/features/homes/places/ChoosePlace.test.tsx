import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, NativeModules } from 'react-native';
import { createStandin, press, pressBack, type Standin, take, wait } from '../../../../standin/testing';

const camden = { latitude: 51.5, longitude: -0.1, latitudeDelta: 0.01, longitudeDelta: 0.01 };
const atSea = { ...camden, latitude: 40, longitude: -40 };

async function openMap(familyId = 'home-3', phone: Partial<Standin['phone']> = {}) {
  const world = createStandin();
  Object.assign(world.phone, phone);
  await world.render('FamilyInfo', { familyId });
  await press('Location');
  await screen.findByText('Home Location');
  return world;
}

/** What the phone's map tells of a region, before or after a finger. */
function moveTo(region: object, byFinger = true) {
  const map = screen.UNSAFE_getByType('RNMapsMapView' as never);
  if (byFinger) fireEvent(map, 'touchStart');
  fireEvent(map, 'regionChange', { nativeEvent: { region } });
  fireEvent(map, 'regionChangeComplete', { nativeEvent: { region } });
}

const placeOf = (world: Standin, id: string) =>
  world.cloud.state.homes.homes.find(({ familyId }) => familyId === id)?.location;

test.each([
  ['its page', 'FamilyInfo', ['Location']],
  ['the list of homes', 'Families', ['Allotment', 'Location']],
])(
  'a home gets the place under the pin, and the host its weather once the back key leads out of %s',
  async (_, entry, way) => {
    const world = createStandin();
    await world.render(entry, { familyId: 'home-3' });
    await take(way);
    await screen.findByText(/^London/);
    moveTo(camden);
    await waitFor(() => expect(screen.getByText('Save')).toBeEnabled());
    await press('Save');
    expect(await screen.findByText('Saved successfully.')).toBeVisible();

    expect(placeOf(world, 'home-3')).toMatchObject(camden);
    for (const _page of way) {
      expect(world.told('refreshFamilyWeather')).toEqual([]);
      await wait(500);
      pressBack();
    }
    await waitFor(() => expect(world.told('refreshFamilyWeather')).toEqual([{ familyIds: 'home-3' }]));
  },
);

test('a host may say by a flag, too, that the phone has maps', async () => {
  const world = createStandin();
  await world.render('FamilyInfo', { familyId: 'home-3' });
  const result = { isSupportGooglePlayService: true };
  world.host.next('quvo://common/getApplicationInfo', { success: true, result });
  await press('Location');

  expect(await screen.findByText(/^London/)).toBeVisible();
});

test('what the map reports before it is touched leaves the stored place as it was', async () => {
  const world = await openMap('home-1');
  const before = placeOf(world, 'home-1');
  await waitFor(() => expect(screen.getByText('Save')).toBeEnabled());
  moveTo(camden, false);
  await wait(400);
  await press('Save');
  await screen.findByText('Saved successfully.');

  expect(placeOf(world, 'home-1')).toEqual(before);
});

test('a spot of which only the first line is known is saved with that, though the address of one before comes late', async () => {
  const world = await openMap();
  await screen.findByText(/^London/);
  const maps = NativeModules.RNMapsAirModule;
  const { getAddressFromCoordinates: find } = maps;
  maps.getAddressFromCoordinates = async (...asked: unknown[]) => {
    await new Promise((answer) => setTimeout(answer, 2000));
    return find(...asked);
  };
  moveTo(camden);
  await wait(400);
  maps.getAddressFromCoordinates = find;
  moveTo(atSea);
  await screen.findByText('Atlantic Ocean');
  await wait(2000);
  await press('Save');

  await waitFor(() => expect(placeOf(world, 'home-3')).toMatchObject({ address: 'Atlantic Ocean' }));
});

test.each([
  [{ position: 'refused' }, /^Please enable positioning info permission/, 'No location yet'],
  [{ googleServices: false }, /does not support Google Play services/, 'Unable to use Google Maps'],
] as const)('with %j the map says why nothing can be chosen', async (phone, reason, card) => {
  const world = await openMap('home-3', phone);

  expect(await screen.findByText(reason)).toBeVisible();
  expect(screen.getByText(card)).toBeVisible();
  expect(screen.getByText('Save')).toBeDisabled();
  await wait(1100);
  world.switchApps();
  expect(await screen.findByText('Delete Home')).toBeVisible();
});

test('a look at another app keeps the place that is being picked', async () => {
  const world = await openMap();
  await screen.findByText(/^London/);
  world.switchApps();
  await wait(100);

  expect(screen.getByText('Home Location')).toBeVisible();
});

describe('on a phone that is slow to answer', () => {
  test.each([
    ['android', 'silent', 'Unable to use Google Maps'],
    ['ios', 'silent', 'No location yet'],
    ['android', 'indoors', /^London/],
    ['android', 'rough', /^London/],
  ] as const)('the wait for the position ends on %s, %s', async (system, position, card) => {
    await openMap('home-3', { system, position });
    await wait(20_000);

    expect(await screen.findByText(card)).toBeVisible();
  });

  test("an iPhone's own question may be read at leisure", async () => {
    AppState.currentState = 'inactive';
    const world = await openMap('home-3', { system: 'ios', position: 'silent' });
    await wait(30_000);
    world.phone.position = 'given';
    world.switchApps();

    expect(await screen.findByText(/^London/)).toBeVisible();
  });

  test('the wait for an address ends', async () => {
    const world = createStandin();
    await world.render('FamilyInfo', { familyId: 'home-3' });
    NativeModules.RNMapsAirModule.getAddressFromCoordinates = () => new Promise(() => undefined);
    await press('Location');
    await wait(10_500);

    expect(await screen.findByText('Failed to get your location')).toBeVisible();
  });
});
