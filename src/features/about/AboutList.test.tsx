import { fireEvent, waitFor } from '@testing-library/react-native';
import { createStandin, press } from '../../../standin/testing';
import { about } from '../../modules/about/record';

const upgrade = 'v1/common.service.QueryClientUpgradeInfo';

test('an update is offered, and leads to the app store', async () => {
  const world = createStandin();
  const screen = await world.render('aboutList');

  fireEvent.press(await screen.findByRole('button', { name: 'Update' }));
  expect(await screen.findByText('Faster live view, and a calmer night mode.')).toBeVisible();
  // By now the row and the dialog both have a button called Update; the last one belongs to the
  // dialog.
  fireEvent.press(screen.getAllByRole('button', { name: 'Update' }).at(-1)!);

  await waitFor(() =>
    expect(world.log).toContainEqual(
      expect.objectContaining({ link: 'quvo://common/goAppStore', query: { type: 'appDetail' } }),
    ),
  );
});

// The two spaces in "the  latest" are part of the expected text: findByText collapses spaces in
// what it finds on the screen, but a string to match has to fit the result.
test.each([
  [
    'there is none',
    { code: 10000, data: { upgradeStatus: 'noUpgrade' } },
    'It is already the  latest version.',
  ],
  ['nobody can say', { offline: true as const }, 'Network error. Please try again later.'],
])('the update row tells the truth when %s', async (_, answer, told) => {
  const world = createStandin();
  world.cloud.next(upgrade, answer);
  // Being offline is queued twice, so that a second request for the same answer fails like the
  // first.
  if ('offline' in answer) world.cloud.next(upgrade, answer);
  const screen = await world.render('aboutList');

  fireEvent.press(await screen.findByRole('button', { name: 'Update' }));

  expect(await screen.findByText(told)).toBeVisible();
});

// The first request for the pages fails, so the licences can open only if the address is asked for
// again.
test('the licences open once the cloud has named their page', async () => {
  const world = createStandin();
  world.cloud.next('v1/common.service.GetH5Pages', { offline: true });
  await world.render('aboutList');

  await press('Open source licenses');

  await waitFor(() =>
    expect(world.log).toContainEqual(
      expect.objectContaining({ kind: 'page', url: 'https://pages.standin.test/licences?lan=en' }),
    ),
  );
});

test.each([
  ['aboutList', 'Rate Quvo Life', 'common/goAppStore'],
  ['aboutList', 'Give Us Advice', 'common/startModule'],
  ['descriptionDocList', 'Your lamps now wake you slowly', 'common/webview'],
])('in %s, the user hears that "%s" does not open', async (entry, row, link) => {
  const world = createStandin();
  // Makes the host report failure for this one link, which the screen has to turn into words.
  world.host.next(`quvo://${link}`, { success: false });
  const screen = await world.render(entry);

  // A title in the news can stand on the screen more than once, so the first match is pressed.
  fireEvent.press((await screen.findAllByText(row))[0]);

  expect(await screen.findByText('Network error. Please try again later.')).toBeVisible();
});

test('a build for another brand bears its name, offers what the brand does, and opens its own agreements', async () => {
  const world = createStandin();
  // The first agreement names a page for German only and the test runs in English, so the default
  // of the second entry has to win. The empty privacyPolicy stands for a brand without one, whose
  // row must be missing.
  about.brand = {
    name: 'Hearth',
    logo: 'https://brand.standin.test/logo.png',
    offersRating: true,
    offersFeedback: false,
    agreement: [{ de: 'https://brand.standin.test/de' }, { default: 'https://brand.standin.test/agreement' }],
    privacyPolicy: [],
  };
  const screen = await world.render('aboutList');
  // The brand sits on a record that all tests here share. It goes right after rendering, before an
  // expectation can fail and leave it to the next test.
  delete about.brand;

  await press('Hearth Registration Agreement');

  await waitFor(() =>
    expect(world.log).toContainEqual(
      expect.objectContaining({ kind: 'page', url: 'https://brand.standin.test/agreement' }),
    ),
  );
  expect(screen.getByLabelText('Hearth')).toBeOnTheScreen();
  expect(screen.getByText('Rate Hearth')).toBeOnTheScreen();
  // The pattern at the end catches the usual name wherever a text still bears it.
  for (const missing of ['Give Us Advice', "What's New", 'Hearth Privacy Policy', /Quvo/])
    expect(screen.queryByText(missing)).toBeNull();
});

test('the first screen reports how long it took', async () => {
  const world = createStandin();
  await world.render('aboutList');

  await waitFor(() =>
    expect(world.log).toContainEqual(
      expect.objectContaining({
        kind: 'track',
        record: expect.objectContaining({
          event_id: 'f_view_homeScreen',
          screen_name: 'AboutList',
          module: 'About',
        }),
      }),
    ),
  );
});

// The message about the failure is itself what the user presses to load again.
test('the news are shown whole, or a way to load them again', async () => {
  const world = createStandin();
  world.cloud.next('v1/common.service.GetFeatureNewsList', { offline: true });
  const screen = await world.render('descriptionDocList');

  await press('Network error. Please try again later.');

  expect((await screen.findAllByText('See who rang while you were out')).length).toBeGreaterThan(1);
});

// Both clouds go on claiming hasMore. The first gives position 0, which leads back to the start,
// so one request is all. The second moves on to '1', then sends an empty page, which ends it after
// two, whatever its position '17' says.
test.each([
  ['always from the same place on', [{ hasMore: true, position: 0 }]],
  [
    'and then none',
    [
      { hasMore: true, position: '1' },
      { news: [], hasMore: true, position: '17' },
    ],
  ],
])('a cloud that has more news, %s, is asked no further', async (_, pages) => {
  const world = createStandin();
  const news = [{ title: 'The only one', icon: '', newsUrl: '' }];
  for (const page of pages) {
    // The page is spread last, so its own empty news replaces the single item.
    world.cloud.next('v1/common.service.GetFeatureNewsList', { code: 10000, data: { news, ...page } });
  }
  const screen = await world.render('descriptionDocList');

  expect(await screen.findByText('The only one')).toBeVisible();
  // As many requests as queued pages: one more would mean that the list trusts hasMore alone.
  expect(world.asked('GetFeatureNewsList')).toHaveLength(pages.length);
});
