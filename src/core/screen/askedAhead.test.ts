import { askedAhead } from './askedAhead';

test('who asks the same first gets the early answer; who comes later, or asks about something else, a new one', async () => {
  let count = 0;
  const ask = askedAhead(async (name: string) => `${name} ${++count}`);
  await ask.ahead('lamp');
  expect([await ask('lamp'), await ask('lamp')]).toEqual(['lamp 1', 'lamp 2']);

  await ask.ahead('lamp');
  expect([await ask('door'), await ask('lamp')]).toEqual(['door 4', 'lamp 5']);
});
