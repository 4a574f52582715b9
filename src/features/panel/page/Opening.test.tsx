import { fireEvent, screen } from '@testing-library/react-native';
import { configurationOf } from '../../../../standin/products/product';
import { readingLamp } from '../../../../standin/products/readingLamp';
import { createStandin, press, type Standin, wait } from '../../../../standin/testing';

async function open(prepare: (world: Standin) => void) {
  const world = createStandin();
  prepare(world);
  await world.render('iottemplate', { cid: 'lamp-panel', did: 'lamp-1', pid: 'lamp' });
  return world;
}

const getModel = 'iot.manager.ServiceModelGet';
const getConfiguration = 'iot.manager.GetAppConfigContent';

test('who does not want to wait for a panel can leave', async () => {
  const world = await open(({ cloud }) => cloud.next(getConfiguration, { asUsual: true, delay: 30_000 }));
  expect(await screen.findByLabelText('loading')).toBeVisible();
  await press('Back');
  expect(world.told('exitApp')).toHaveLength(1);
});

test('a panel that found no network says so, and opens at another try', async () => {
  await open(({ cloud }) => cloud.next(getConfiguration, { offline: true }));
  expect(await screen.findByText('Network error. Please try again later.')).toBeVisible();
  await press('Tap to reload');
  expect(await screen.findByText('Light')).toBeVisible();
});

test.each([
  ['comes late', { asUsual: true, delay: 20_000 }],
  ['got lost', { offline: true }],
] as const)('a panel opens although an answer %s, and has it when that is needed', async (_, answer) => {
  await open(({ cloud, host }) => {
    cloud.next(getModel, answer);
    host.next('quvo://common/getApplicationInfo', { silent: true });
  });
  await wait(4500);
  expect(screen.getByText('Light')).toBeVisible();
  await press('Messages');
  await wait(1000);
  expect(screen.queryByText('No messages on this day')).toBeNull();
  await wait(20_000);
  expect(screen.getByText('Back after a power cut')).toBeVisible();
});

test('what the cloud tells late of a product is waited for, and then read', async () => {
  await open(({ cloud }) => {
    const data = { ...configurationOf(readingLamp), modelJsonContent: {} };
    cloud.next(getConfiguration, { code: 10000, data });
    cloud.next(getModel, { code: 10000, data: readingLamp.thingModel, delay: 10_000 });
  });
  await wait(4500);
  expect(screen.getByText('Light')).toBeVisible();
  expect(screen.queryByLabelText('Tap to try again')).toBeNull();
  expect(screen.queryByRole('switch')).toBeNull();

  await wait(10_000);
  expect(screen.getByRole('switch', { name: 'Light' })).toBeChecked();
});

test('what no answer told of a product can be asked for again, with all that depends on it', async () => {
  await open(({ cloud }) => {
    const data = { ...configurationOf(readingLamp), modelJsonContent: {} };
    cloud.next(getConfiguration, { code: 10000, data });
    for (let call = 0; call < 2; call++) cloud.next(getModel, { offline: true });
    cloud.next(getModel, { code: 10000, data: readingLamp.thingModel });
  });
  fireEvent.press((await screen.findAllByLabelText('Tap to try again'))[0]);
  expect(await screen.findByRole('switch', { name: 'Light' })).toBeChecked();
});
