import { screen } from '@testing-library/react-native';
import { createStandin, press } from '../../../../standin/testing';

test('questions that did not come can be asked for again, and open where there is an answer', async () => {
  const world = createStandin();
  for (let call = 0; call < 2; call++) world.cloud.next('charge.info.GetVasFAQList', { code: 10500 });
  await world.render('GlintraIntroduction');
  await press('More');
  await press('Try again');

  expect(await screen.findByRole('button', { name: /^Where/, expanded: false })).toBeVisible();
  expect(screen.getByText(/^Is there a question that nobody has answered/)).toBeVisible();
  expect(screen.queryByRole('button', { name: /^Is there a question/ })).toBeNull();
  await press(/^Where/);
  expect(await screen.findByRole('button', { name: /^Where/, expanded: true })).toBeVisible();
});
