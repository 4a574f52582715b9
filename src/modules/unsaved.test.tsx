import { screen } from '@testing-library/react-native';
import { createStandin, press, pressBack, type Step, take, takeAction, wait } from '../../standin/testing';
import { navigation } from '../core/shell/navigation';

const turnUp = (label?: string) => async () => {
  const [wheel] = await (label ? screen.findAllByLabelText(label) : screen.findAllByRole('adjustable'));
  takeAction(wheel, 'increment');
};

/** The page in front; none once the module is closed. */
const page = () => (navigation.isReady() ? navigation.getCurrentRoute()?.key : undefined);

const home = { familyId: 'home-1' };
const door = { cid: 'garage-door', deviceId: 'door-1', productId: 'garage-door' };
const robot = { cid: 'robot-vacuum', deviceId: 'robot-1', productId: 'robot-vacuum' };

test.each<[string, string, object, Step[]]>([
  ['a new home', 'Families', {}, ['Create Home', 'Name', ['Please enter', 'Cabin'], 'OK']],
  ["a home's new name", 'FamilyInfo', home, ['Name', ['Please enter', 'Our home']]],
  ['what a room is given', 'FamilyRoomManager', home, ['Kitchen', 'Put Front door into the room']],
  ['an order of rooms', 'FamilyRoomManager', home, ['Sort or delete rooms', turnUp('Kitchen')]],
  ['an order of devices', 'FamilyAllDevice', home, [turnUp('Front door')]],
  ['a changed timer', 'iottemplate', door, ['Timers', '07:05', 'Sat']],
  ['a change of the quiet hours', 'iottemplate', robot, ['Quiet hours', 'From', turnUp(), 'Set']],
  ['a choice of cameras', 'QuvoProtectStrategyDetail', { strategyId: 7001 }, ['Manage Cameras', 'Shed']],
])('%s is lost only by who insists, by the back key as by the arrow', async (_, entry, launch, steps) => {
  await createStandin().render(entry, { ...launch });
  await take(steps);
  await wait(500);
  const form = page();
  pressBack();
  await press(/^(Cancel|Stay)$/);
  await wait(500);
  expect(page()).toBe(form);

  await press('Back');
  await press(/^(OK|Exit|Leave)$/);
  await wait(500);
  expect(page()).not.toBe(form);
});
