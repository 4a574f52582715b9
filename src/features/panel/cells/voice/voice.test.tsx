import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, takeAction, wait } from '../../../../../standin/testing';

const robot = { cid: 'robot-vacuum', deviceId: 'robot-1', productId: 'robot-vacuum' };

async function open(prepare = (_: ReturnType<typeof createStandin>) => {}) {
  const world = createStandin();
  await world.render('iottemplate-setting', robot);
  prepare(world);
  await press('Voice');
  return world;
}

/** The rows that offer their language, by its place. */
const offers = () => screen.findAllByText('Use');

/** The first two rows. */
const inRows = () =>
  screen
    .getAllByText(/^(English|Français|Use|In use)$/)
    .slice(0, 4)
    .map(({ props }) => props.children);

test('a language is in use once the device has loaded it', async () => {
  const world = await open();
  world.cloud.next('iot.control.SetProperties', { code: 13005, desc: 'The robot is busy.' });
  fireEvent.press((await offers())[0]);
  expect(await screen.findByText('The robot is busy.')).toBeVisible();

  await wait(1000);
  fireEvent.press((await offers())[0]);
  await wait(1000);
  expect(await offers()).toHaveLength(3);

  await wait(12_000);
  expect(inRows()).toEqual(['English', 'Use', 'Français', 'In use']);
});

test('a language in use stays so when an earlier question is answered after all', async () => {
  const world = await open();
  const [french] = await offers();
  world.cloud.next('iot.control.GetProperties', { asUsual: true, delay: 15_000 });
  fireEvent.press(french);
  await wait(25_000);
  expect(inRows()).toEqual(['English', 'Use', 'Français', 'In use']);
});

test('the language in use can be loaded again', async () => {
  const world = await open();
  await press('In use');
  await wait(1000);
  expect(world.asked('SetProperties')).toHaveLength(1);
  expect(screen.getByRole('button', { name: 'In use' })).toBeEnabled();
});

test('the wait for a language that never arrives ends', async () => {
  await open();
  fireEvent.press((await offers())[1]);
  await wait(60_000);
  expect(screen.queryByText(/has not loaded/)).toBeNull();

  await wait(61_000);
  expect(await screen.findByText(/has not loaded this language/)).toBeVisible();
  expect(screen.getAllByRole('button', { name: 'Use', disabled: false })).toHaveLength(3);
});

test('a language that was chosen without a network leaves the list free, and shows once it is in use', async () => {
  const world = await open();
  const [english] = await offers();
  world.loseNotices();
  world.cloud.next('iot.control.SetProperties', { lost: true });
  for (let call = 0; call < 3; call++) world.cloud.next('iot.control.GetProperties', { offline: true });
  fireEvent.press(english);
  await wait(1000);
  expect(screen.getAllByRole('button', { name: 'Use', disabled: false })).toHaveLength(3);

  await wait(20_000);
  expect(inRows()).toEqual(['English', 'Use', 'Français', 'In use']);
});

test('a phone that slept while a language was loaded finds it in use', async () => {
  const world = await open();
  fireEvent.press((await offers())[0]);
  await wait(1000);
  world.switchApps(3_600_000);
  await wait(1000);

  expect(screen.queryByText(/has not loaded/)).toBeNull();
  expect(screen.getAllByRole('button', { name: 'Use', disabled: false })).toHaveLength(3);
});

test('a device without a language to choose from offers none', async () => {
  await open(({ cloud }) => cloud.next('iot.manager.VoicePackageGet', { code: 10000 }));
  expect(await screen.findByText('60')).toBeVisible();
  expect(screen.queryByText('Language')).toBeNull();
});

test.each([0, 1])('what is unread is not written, and any press brings all of it back', async (which) => {
  const world = await open(({ cloud }) => {
    cloud.next('iot.control.GetProperties', { offline: true });
    cloud.next('iot.manager.VoicePackageGet', { offline: true });
  });
  expect(await screen.findAllByText('--')).toHaveLength(2);
  const makeLouder = () => takeAction(screen.getByRole('adjustable'), 'increment');
  makeLouder();
  await wait(1000);
  expect(world.asked('SetProperties')).toEqual([]);

  fireEvent.press(screen.getAllByLabelText('Tap to try again')[which]);
  expect(await screen.findByText('60')).toBeVisible();
  expect(await screen.findByText('Français')).toBeVisible();
  makeLouder();
  await waitFor(() => expect(world.asked('SetProperties')).toMatchObject([{ properties: { 12006: 61 } }]));
});
