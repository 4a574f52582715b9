import { screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';
import { createStandin, press } from '../../../../standin/testing';

const page = 'QuvoProtectEquityCompare';

test('a name opens what there is to read about its right, and no other', async () => {
  const world = createStandin();
  await world.render(page);

  // Matches labels such as "Basic: Included" or "No Plan: 6 users". Waiting for them first gives
  // the next line its meaning: that query does not wait, and would also find no button on a page
  // still loading.
  expect(await screen.findAllByLabelText(/^(Basic|No Plan):\s(Included|6 users)$/)).toHaveLength(3);
  expect(screen.queryByRole('button', { name: 'Daily look at the health of your camera' })).toBeNull();
  await press('AI detection');
  expect(await screen.findByRole('heading', { name: 'AI detection' })).toBeVisible();
  expect(screen.UNSAFE_getAllByType(WebView)[1].props.source.html).toContain('<h3>AI detection');
});

test('a table that did not come can be asked for again', async () => {
  const world = createStandin();
  world.cloud.next('goods.info.GetCountryRights', { code: 10000, data: {} });
  world.cloud.next('goods.info.GetCountryRights', { code: 10000, data: {} });
  await world.render(page);
  await press('Try again');

  expect(await screen.findByText('AI detection')).toBeVisible();
});
