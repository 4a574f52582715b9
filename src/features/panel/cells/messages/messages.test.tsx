import { act, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, type Standin, takeAction, wait } from '../../../../../standin/testing';

const getMessages = 'iot.message.GetIotAlarmMessageByRefIdList';
const markRead = 'device/resetReadStatusList';

const tooWarm = 'The lamp was too warm and dimmed itself';
const powerCut = 'Back after a power cut';

const unread = () => screen.queryAllByLabelText('Unread');

async function openMessages(did = 'lamp-1', prepare?: (world: Standin) => void) {
  const world = createStandin();
  prepare?.(world);
  await world.render('iottemplate', { cid: 'lamp-panel', did, pid: 'lamp' });
  await press('Messages');
  return world;
}

/** The strip says "17" for the 17th. */
function dayBefore(days: number) {
  const date = new Date();
  date.setDate(date.getDate() - days);
  return String(date.getDate()).padStart(2, '0');
}

test('a message that was read here or in the host app is not new any more', async () => {
  const world = await openMessages('lamp-1', ({ host, cloud }) => {
    const [first] = cloud.state.deviceMessages;
    host.memory.readMessages.add(String(first.alarmId));
  });
  expect(await screen.findByText(tooWarm)).toBeVisible();
  expect(screen.queryByText('Nobody is to read this report')).toBeNull();
  await waitFor(() => expect(unread()).toHaveLength(2));
  await press(powerCut);
  await waitFor(() => expect(unread()).toHaveLength(1));
  expect(world.told(markRead)).toHaveLength(1);

  // What the phone has kept serves where the host says nothing.
  world.host.next('quvo://common/getSweeperMessage', { success: false });
  await press('Back');
  await press('Messages');
  await waitFor(() => expect(unread()).toHaveLength(1));
});

test('messages stand under their own day, also when another one fails', async () => {
  const world = await openMessages();
  await screen.findByText(powerCut);
  world.cloud.next(getMessages, { code: 10500, desc: 'Not now' });
  await press(dayBefore(1));
  expect(await screen.findByText('Not now')).toBeVisible();
  expect(screen.queryByText(powerCut)).toBeNull();

  await press('Not now');
  expect(await screen.findByText('23:30:00')).toBeVisible();
  await press(dayBefore(2));
  expect(await screen.findByText('No messages on this day')).toBeVisible();
});

test('a page that is left open overnight goes on with the next day, unless another one was chosen', async () => {
  const world = await openMessages();
  await screen.findByText(powerCut);
  const shown = () => screen.getByRole('radio', { checked: true });
  const sleepOverIt = async () => {
    world.switchApps(86_400_000);
    await wait(1000);
  };
  await press(dayBefore(1));
  await press(dayBefore(0));
  await sleepOverIt();
  expect(shown()).toHaveTextContent(dayBefore(0), { exact: false });
  expect(screen.getByText('No messages on this day')).toBeVisible();

  await press(dayBefore(1));
  expect(await screen.findByText(powerCut)).toBeVisible();
  await sleepOverIt();
  expect(shown()).toHaveTextContent(dayBefore(2), { exact: false });

  await press(dayBefore(0));
  await screen.findByText('No messages on this day');
  jest.setSystemTime(Date.now() + 86_400_000);
  await press(dayBefore(0));
  await waitFor(() => expect(shown()).toHaveTextContent(dayBefore(0), { exact: false }));
});

test('a guest reads messages only as long as the owner lets them', async () => {
  const world = await openMessages('ann-lamp');
  await screen.findByText(powerCut);
  const share = world.cloud.state.shares.given.find(({ deviceId }) => deviceId === 'ann-lamp')!;
  share.functions = 'control';
  await press(dayBefore(1));

  expect(await screen.findByText('You have no rights to read the messages')).toBeVisible();
  expect(world.asked(getMessages)).toHaveLength(1);
});

test('a deleted message is gone once the cloud agrees, and a new one shows by itself, also without a time', async () => {
  const world = await openMessages();
  const remove = async () => takeAction(await screen.findByText(powerCut), 'Delete');
  await screen.findByText(powerCut);
  world.cloud.next('iot.message.DeleteIotMessage', { code: 10500, desc: 'Not now' });
  await remove();
  expect(await screen.findByText('Not now')).toBeVisible();
  expect(world.told(markRead)).toEqual([]);
  await remove();
  await waitFor(() => expect(screen.queryByText(powerCut)).toBeNull());

  const alarms = [{ alarmId: 1, title: 'The bulb is worn' }];
  world.cloud.next(getMessages, { code: 10000, data: { alarms } });
  act(() => world.notify('IOT_NOTICE', { did: 'lamp-1', pid: 'lamp', alert: 'The bulb is worn' }));
  expect(await screen.findByText('The bulb is worn')).toBeVisible();
});
