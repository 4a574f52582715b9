/*
 * Drives the page for changing a saved card through the rendered app, against a simulated phone
 * and cloud. Each test opens the same card from the list, may set how the next call to the cloud
 * ends, and then checks both what the user reads and what the cloud holds.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createStandin, press, pressBack, wait } from '../../../standin/testing';

/**
 * The country must be set before rendering, so that the app starts with it.
 */
async function openCard(country = 'GB') {
  const world = createStandin();
  world.phone.country = country;
  // This is the cloud's own object, not a copy, so a test sees in it what a save has written.
  const card = world.cloud.state.cards.known.pm_0005;
  await world.render('QuvoProtectCardList', { orderNo: 'order-1' });
  return { world, card, open: () => press('Edit the card ending in 0005') };
}

const question = /^Your payment info has not been saved/;

test('a correction changes nothing but what was typed, also where no country can be chosen', async () => {
  const { card, open } = await openCard();
  // Copied because saving changes the card in place; comparing the whole card then also reveals a
  // field changed by mistake.
  const before = { ...card };
  await open();
  // The spaces around the name and the invisible direction marks around the address must be gone
  // from what is saved.
  fireEvent.changeText(await screen.findByLabelText('Name'), ' Ann S. Standin ');
  fireEvent.changeText(screen.getByLabelText('Email Address'), '\u202Aann@standin.test\u202C');
  await press('Save');

  const typed = { fullName: 'Ann S. Standin', email: 'ann@standin.test' };
  await waitFor(() => expect(card).toEqual({ ...before, ...typed }));
});

test.each([
  ['is refused', { code: 13500 }, 'Operation failed. Please try again.', true],
  ['does not arrive', { offline: true as const }, 'Network Unavailable', true],
  ['is done, and its answer lost', { lost: true as const }, 'Operation successful', false],
])('a removal that %s is told as it is', async (_, answer, told, remains) => {
  const { world, open } = await openCard();
  await open();
  world.cloud.next('strategy.pay.DeletePayWayById', answer);
  await press('Delete');
  // The form's button and the dialog's have the same text; the dialog's comes last.
  fireEvent.press((await screen.findAllByText('Delete')).at(-1)!);

  expect(await screen.findByText(told)).toBeVisible();
  // Gives the page time to leave, so that a form still there has really stayed.
  await wait(1000);
  expect(screen.queryAllByText('Save')).toHaveLength(remains ? 1 : 0);
  expect(world.cloud.state.cards.saved.some(({ paymentMethodId }) => paymentMethodId === 'pm_0005')).toBe(
    remains,
  );
});

test('a card that did not load can be loaded again, and is no empty form meanwhile', async () => {
  const { world, open } = await openCard();
  world.cloud.next('strategy.pay.GetPayWayById', { offline: true });
  await open();
  await screen.findByText('Failed to load.');
  expect(screen.queryByText('Save')).toBeNull();
  await press('Try again');

  expect(await screen.findByLabelText('Name')).toHaveProp('value', 'Ann Standin');
});

test('another country alone is a change, which is not lost without a question', async () => {
  const { card, open } = await openCard('TH');
  await open();
  await press(/^Region:.United States$/);
  await press('Vietnam');
  await press('Close');
  pressBack();
  expect(await screen.findByText(question)).toBeVisible();
  await press('Cancel');
  await press('Save');

  await waitFor(() => expect(card.country).toBe('VN'));
});
