import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';
import { createStandin, press, type Standin } from '../../../../standin/testing';

const page = 'QuvoProtectServiceIntroduce';

/** What the page around the film tells of it. */
const tell = (film: string, seconds: number) =>
  fireEvent(screen.UNSAFE_getByType(WebView), 'message', {
    nativeEvent: { data: JSON.stringify({ film, seconds }) },
  });

/**
 * Collects the play times from the log in their order. Entries of another kind, and tracks without
 * a play time, give an empty list, which flatMap drops. Object() keeps an entry without a record
 * from throwing.
 */
const watched = (world: Standin) =>
  world.log.flatMap((entry) =>
    entry.kind === 'track' ? (Object(entry.record).v_introduce_video_play_time ?? []) : [],
  );

test('the film stops where it was when something covers it', async () => {
  const world = createStandin();
  await world.render(page);
  await press('Play the video');
  tell('play', 0);
  tell('timeupdate', 12.5);
  world.comeBack();

  // The player must be gone altogether, not just paused. The last position told, 12.5, is then
  // expected twice: in the report, and after "#t=" in the next player's address, where a media
  // fragment names the starting second.
  expect(screen.UNSAFE_queryByType(WebView)).toBeNull();
  expect(watched(world)).toEqual([12.5]);
  await press('Play the video');
  expect(screen.UNSAFE_getByType(WebView).props.source.html).toContain('protect.mp4#t=12.5');
});

test('who knows of no levels yet can ask for them again', async () => {
  const world = createStandin();
  world.cloud.next('goods.info.GetCountryRights', { code: 10500 });
  await world.render(page);
  await press('Tap to try again');
  fireEvent.press(await screen.findByRole('tab', { name: 'Plus' }));

  expect(screen.getByRole('button', { name: 'Security report' })).toBeVisible();
});

test('where nothing may be sold, the way to the shop is closed', async () => {
  const world = createStandin();
  world.phone.country = 'RU';
  await world.render(page);

  // The check is repeated until it holds, so a button that is still enabled just after rendering
  // does not fail the test.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Subscribe' })).toBeDisabled());
});
