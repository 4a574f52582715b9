/*
 * Checks that `callsOf` throws, naming the path and both families that claim it.
 */
import { callsOf } from './family';

test('two families cannot answer the same path', () => {
  const family = { calls: { 'iot.manager.Rename': () => undefined } };

  expect(() => callsOf({ homes: family, panels: family })).toThrow(/iot.manager.Rename: homes and panels/);
});
