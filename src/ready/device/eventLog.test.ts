/*
 * Checks that events go out encoded to the log host that belongs to the cloud, that a guest sends
 * none, and that a failed request does not reach the caller.
 */
import { createStandin } from '../../../standin/testing';
import { appStore } from '../../core/shell/deviceApp';
import { logClick, logEvent, logHostOf } from './eventLog';

test('an event travels as text in Base64 to the log of its cloud', async () => {
  const world = createStandin();
  world.load('share');
  const fetch = jest.spyOn(world.cloud, 'fetch');

  logClick('list', 'add');
  // logClick returns nothing to wait for, so a second event is sent and awaited; the expectations
  // look at call 0, the click's.
  await logEvent({});

  const [address, { body }] = fetch.mock.calls[0];
  expect(address).toBe('https://log.cloud.standin.test/daz/v1/log.event.UserEventLogReport');
  expect(JSON.parse(String(body)).data).toEqual({ logsV3: [btoa('{"scId":"list","logId":"add"}')] });
});

test('a guest leaves no events, and nobody hears of one that is lost', async () => {
  const world = createStandin();
  world.load('share');
  world.cloud.next('*', { offline: true });
  await expect(logEvent({})).resolves.toBeUndefined();

  appStore.dispatch.app.update({ username: 'guest-of-standin' });
  await logEvent({});

  // The one entry is the request that failed offline. The guest's event adds none, since logEvent
  // returns before it posts.
  expect(world.log.filter(({ kind }) => kind === 'cloud')).toHaveLength(1);
});

// Each log host is looked up from the cloud's host name, and may carry a port, as the last one
// does.
test.each([
  ['api.cloud.standin.test', 'log.cloud.standin.test'],
  ['api-test.cloud.standin.test', 'log-test.cloud.standin.test'],
  ['api-debug.cloud.standin.test', 'log-debug.cloud.standin.test:443'],
])('the events of %s go to %s', (cloudHost, logHost) => {
  expect(logHostOf(cloudHost)).toBe(logHost);
});
