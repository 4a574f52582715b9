import { doorStateOf } from './doorState';

test.each([
  [1, '1', false, 'open'],
  [0, 0, false, 'closed'],
  [1, 0, false, 'moving'],
  [0, 1, false, 'moving'],
  [0, 3, false, 'notClosed'],
  [1, 2, false, 'notOpened'],
  // Stuck on its way, and then told to go back to where it stands.
  [1, 3, false, 'open'],
  [0, 2, false, 'closed'],
  [0, 3, true, 'moving'],
  [1, undefined, false, undefined],
])('a door that was told %p and found %p, told again: %p, is %p', (told, found, isTold, state) => {
  expect(doorStateOf({ told, found, isTold })).toBe(state);
});
