import { fireEvent, screen } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { Text } from '../../core/ui/Text';
import { Screen, type ScreenProps } from './Screen';

const onRetry = jest.fn();

const draw = (module: string, props: ScreenProps = {}) =>
  drawIn(module, () => (
    <Screen header={{ title: 'Lamp' }} onRetry={onRetry} {...props}>
      <Text>Brightness</Text>
    </Screen>
  ));

test.each<[string, ScreenProps, boolean, string | RegExp | undefined]>([
  ['about', { loading: true }, true, undefined],
  ['group', { loading: true, failed: true }, false, undefined],
  ['panel', { loading: true }, false, undefined],
  ['panel', { failed: true, empty: true }, false, 'Tap to reload'],
  ['share', { empty: true }, false, 'Tap to try again'],
])('%s with %j', async (module, props, hasContent, retry) => {
  await draw(module, props);

  expect(screen.getByRole('heading', { name: 'Lamp' })).toBeVisible();
  expect(screen.queryByText('Brightness') !== null).toBe(hasContent);
  expect(screen.queryByRole('progressbar') !== null).toBe(Boolean(props.loading));

  onRetry.mockClear();
  if (retry) fireEvent.press(screen.getByText(retry));
  expect(onRetry).toHaveBeenCalledTimes(retry ? 1 : 0);
});

test('the way back from the only screen closes the container', async () => {
  const { world } = await draw('about');

  fireEvent.press(screen.getByRole('button', { name: 'Back' }));

  expect(world.log).toContainEqual(expect.objectContaining({ link: 'quvo://tq/exitApp' }));
});
