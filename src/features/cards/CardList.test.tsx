/*
 * Drives the saved card list through a simulated phone and cloud, and checks which card stays
 * chosen, what gets charged and which card a subscription ends up with. Each test builds its own
 * world, changes the cloud's state or queues its next answer before the step that will meet it,
 * and then presses through the screens. Results are read twice where it matters, from the words on
 * the screen and from the state the cloud holds afterwards, because the two can differ when an
 * answer is lost.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { goodExpiry } from '../../../standin/cloud/cards/firstCards';
import { createStandin, press, type Standin, wait } from '../../../standin/testing';

const order = { orderNo: 'order-1' };
/**
 * The type 'change' switches the list from paying an order to changing a subscription, and
 * strategyId is what lets it look up the card that pays now.
 */
const subscription = { type: 'change', orderNo: 'order-of-7001', strategyId: 7001 };

const radio = (card: RegExp) => screen.findByRole('radio', { name: card });

/**
 * Expects exactly one open page, so it suits a world in which no payment has been started before.
 * What it returns is the card as the page shows it, such as '…4242'.
 */
async function pays(world: Standin) {
  await press('Pay');
  await waitFor(() => expect(world.pages).toHaveLength(1));
  return world.pages[0].facts.Card;
}

// The Visa is never pressed, as it is the first card and so chosen by default; only the second row
// makes a choice of its own.
test.each([
  ['Visa', 'was chosen for the user', '…4242'],
  ['Mastercard', 'the user has chosen', '…1881'],
])('the %s that %s pays, also after a look at another card', async (brand, _, charged) => {
  const world = createStandin();
  await world.render('QuvoProtectCardList', order);
  if (brand !== 'Visa') await press(/^Mastercard/);
  await press('Edit the card ending in 0005');
  await press('Back');
  expect(await radio(new RegExp(`^${brand}`))).toBeChecked();
  // With the order reversed the Visa is no longer first. A choice that fell back to the first
  // card, instead of being kept by id, would now charge another one.
  world.cloud.state.cards.saved.reverse();
  world.comeBack();

  expect(await pays(world)).toBe(charged);
});

test('a card that was corrected takes over, and one that was deleted leaves its place to the first', async () => {
  const world = createStandin();
  await world.render('QuvoProtectCardList', order);
  await press(/^Mastercard/);
  await press('Edit the card ending in 0005');
  fireEvent.changeText(await screen.findByLabelText('Expiry Date'), goodExpiry());
  await press('Save');
  expect(await radio(new RegExp(`^American Express.*12/${goodExpiry().slice(-2)}$`))).toBeChecked();

  await press('Edit the card ending in 0005');
  await press('Delete');
  await press('Delete');
  // The id that was chosen has gone from the list, so the choice falls back to the first card.
  expect(await radio(/^Visa/)).toBeChecked();
  expect(await pays(world)).toBe('…4242');
});

test('what the cloud does not know of a card is neither written nor read out, and can be corrected', async () => {
  const world = createStandin();
  const { pm_4242: visa, pm_1881: master } = world.cloud.state.cards.known;
  Object.assign(visa, { expMonth: undefined });
  // A month of one digit and a year of four check the formatting as well: '3' and '2039' have to
  // read 03/39.
  Object.assign(master, { payWay: undefined, expMonth: '3', expYear: '2039' });
  await world.render('QuvoProtectCardList', order);
  expect(await radio(/^Visa, 4242$/)).toBeVisible();
  expect(await radio(/^Mastercard, Expiry Date:.03\/39$/)).toBeVisible();
  expect(screen.queryByText(/NaN|undefined/)).toBeNull();

  // This label without digits belongs to the Mastercard alone, whose payWay was taken away above.
  await press('Edit the card');
  expect(await screen.findByLabelText('Expiry Date')).toHaveDisplayValue('03/39');
  expect(screen.getByText('Mastercard')).toBeVisible();
});

test.each([
  [0, '0/5'],
  [3, '3/5'],
])('with %d saved cards', async (count, told) => {
  const world = createStandin();
  // Setting the length cuts the array in place, so 0 empties it and 3 keeps the first three.
  world.cloud.state.cards.saved.length = count;
  await world.render('QuvoProtectCardList', order);

  expect(await screen.findByText(told)).toBeVisible();
  expect(screen.getByRole('button', { name: 'Pay' })).toHaveProp(
    'accessibilityState',
    expect.objectContaining({ disabled: !count }),
  );
});

test.each([
  [4, 1],
  [5, 0],
])('beside %d saved cards a new one can be remembered: %d', async (count, ticks) => {
  const world = createStandin();
  const { saved } = world.cloud.state.cards;
  // The added cards may share a payment method but not an id, because the list tells its rows
  // apart by id. With 4 saved the new one is the fifth and may be kept; with 5 there is no room
  // and no checkbox.
  while (saved.length < count) saved.push({ id: `more-${saved.length}`, paymentMethodId: 'pm_4242' });
  await world.render('QuvoProtectCardList', order);
  await press('+ New Card');
  await screen.findByLabelText('Card Number');

  expect(screen.queryAllByRole('checkbox')).toHaveLength(ticks);
});

test('a list that did not load is no empty one', async () => {
  const world = createStandin();
  world.cloud.next('strategy.pay.GetPayWayList', { offline: true });
  await world.render('QuvoProtectCardList', order);
  await press('Try again');

  expect(await radio(/^Visa/)).toBeChecked();
});

test('a subscription gets a saved card that was just corrected, and the others where the user agrees', async () => {
  const world = createStandin();
  const { cards } = world.cloud.state;
  // The card that pays now is the last one.
  cards.saved.reverse();
  await world.render('QuvoProtectCardList', subscription);
  expect(await radio(/^Current Payment Card:.Visa/)).toBeChecked();
  await press('Edit the card ending in 1881');
  await press('Save');
  expect(await radio(/^Mastercard/)).toBeChecked();

  // A refusal by code must leave the subscriptions untouched, which the empty object below
  // confirms.
  world.cloud.next('strategy.order.UpdatePayWay', { code: 13500 });
  await press('OK');
  expect(await screen.findByText('Operation failed. Please try again.')).toBeVisible();
  expect(cards.subscriptions).toEqual({});

  // Here the cloud makes the change but its answer does not arrive. Success is still expected,
  // since strategyId allows the outcome to be looked up; the next table has the same loss without
  // it.
  world.cloud.next('strategy.order.UpdatePayWay', { lost: true });
  await press('OK');
  await screen.findByText(/^Setup successful/);
  expect(cards.subscriptions).toEqual({ 'order-of-7001': 'pm_1881' });
  // The list has an OK button of its own, so the last one in the tree is taken to reach the
  // dialog's.
  fireEvent.press(screen.getAllByText('OK').at(-1)!);

  await waitFor(() => expect(world.containers).toHaveLength(0), { timeout: 3000 });
  expect(new Set(Object.values(cards.subscriptions))).toEqual(new Set(['pm_1881']));
});

test.each([
  ['was lost on its way', 7001, { offline: true as const }],
  ['got no answer, and nobody can say more', undefined, { lost: true as const }],
])('a change of card that %s is not told as done', async (_, strategyId, answer) => {
  const world = createStandin();
  await world.render('QuvoProtectCardList', { ...subscription, strategyId });
  await press(/^Mastercard/);
  world.cloud.next('strategy.order.UpdatePayWay', answer);
  await press('OK');
  expect(await screen.findByText('Network Unavailable')).toBeVisible();
  // Leaves time for a late success message, without which the check for its absence could pass too
  // early.
  await wait(1000);

  expect(screen.queryByText(/successful/)).toBeNull();
});

// The last column counts the subscriptions that hold the new card: 1 when only the user's own was
// changed, 4 when the others followed.
test.each([
  ['refused the card', { code: 13500 }, 'Operation failed. Please try again.', /^Operation succ/, 1],
  ['not reached', { offline: true as const }, 'Network Unavailable', /^Operation/, 1],
  ['given the card, without an answer', { lost: true as const }, 'Operation successful', /failed/, 4],
])(
  'who gives their other subscriptions a card reads that they were %s',
  async (_, answer, told, untold, changed) => {
    const world = createStandin();
    await world.render('QuvoProtectCardList', subscription);
    await press(/^Mastercard/);
    await press('OK');
    await screen.findByText(/^Setup successful/);
    world.cloud.next('strategy.order.UpdateAllCardRenewPayWay', answer);
    fireEvent.press(screen.getAllByText('OK').at(-1)!);

    expect(await screen.findByText(told)).toBeVisible();
    await wait(500);
    expect(screen.queryByText(untold)).toBeNull();
    expect(Object.values(world.cloud.state.cards.subscriptions)).toEqual(Array(changed).fill('pm_1881'));
    // The screen closes even when the others kept their card, because the user's own subscription
    // was changed before they were offered.
    await waitFor(() => expect(world.containers).toHaveLength(0), { timeout: 3000 });
  },
);
