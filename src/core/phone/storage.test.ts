/*
 * Checks that storage gives null for an unknown key, merges records and replaces them by texts.
 */
import { createStandin } from '../../../standin/testing';
import { storage } from './storage';

test('a record is kept whole or merged, a text is replaced', async () => {
  const world = createStandin();
  world.load('panel');
  expect(await storage.get('measureUnit')).toBeNull();

  await storage.save('measureUnit', { area: 'feet' });
  await storage.update('measureUnit', { heat: 'celsius' });
  expect(await storage.get('measureUnit')).toEqual({ area: 'feet', heat: 'celsius' });

  await storage.update('measureUnit', 'metre');
  // Read without storage, the text still shows its JSON quotes.
  expect(world.storage.get('measureUnit')).toBe('"metre"');
});
