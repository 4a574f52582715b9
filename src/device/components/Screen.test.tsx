/*
 * Draws a page in different modules and checks which of content, progress bar and retry text
 * appear for each state of its load. The module matters because `Screen` takes its loading sign
 * from the module's look.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { Text } from '../../core/ui/Text';
import { Screen, type ScreenProps } from './Screen';

const reload = jest.fn();
const coming = { failed: false, reload };
const failed = { failed: true, reload };
/**
 * An earlier answer whose reload failed: in "about" the content stays, but an `empty` page shows
 * the failure instead.
 */
const known = { answer: 'the lamp', failed: true, reload };

const draw = (module: string, props: ScreenProps = {}) =>
  drawIn(module, () => (
    <Screen header={{ title: 'Lamp' }} {...props}>
      <Text>Brightness</Text>
    </Screen>
  ));

// The flags say whether the content is drawn, then whether a progress bar is. While `loading`,
// "about" keeps its content and "panel" gives it up for the sign.
test.each<[string, ScreenProps, boolean, boolean, string?]>([
  ['about', { loading: true }, true, true],
  ['about', { shows: coming }, true, false],
  ['about', { shows: failed }, false, false, 'Tap to reload'],
  ['about', { shows: known }, true, false],
  ['panel', { loading: true, shows: known }, false, true],
  ['panel', { shows: coming }, false, true],
  ['panel', { title: 'Lamp', header: {}, shows: coming }, false, true],
  ['panel', { shows: { ...coming, loading: false } }, true, false],
  ['panel', { shows: failed, empty: true }, false, false, 'Tap to reload'],
  ['share', { shows: known, empty: true }, false, false, 'Tap to try again'],
])('%s with %j', async (module, props, hasContent, isWaiting, retry = '') => {
  await draw(module, props);

  expect(screen.getByRole('heading', { name: 'Lamp' })).toBeVisible();
  expect(screen.queryByText('Brightness') !== null).toBe(hasContent);
  expect(screen.queryByRole('progressbar') !== null).toBe(isWaiting);

  // All rows share `reload`, so its count starts again here and only the press below is measured.
  reload.mockClear();
  if (retry) fireEvent.press(screen.getByText(retry));
  expect(reload).toHaveBeenCalledTimes(retry ? 1 : 0);
});

test('the way back from the only screen closes the container', async () => {
  const { world } = await draw('about');

  fireEvent.press(screen.getByRole('button', { name: 'Back' }));

  expect(world.log).toContainEqual(expect.objectContaining({ link: 'quvo://tq/exitApp' }));
});
