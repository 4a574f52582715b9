import { act, fireEvent, screen } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { Header, type HeaderProps } from './Header';

const draw = (module: string, props?: HeaderProps) =>
  drawIn(module, () => <Header title="Order Detail" {...props} />);
const left = ({ world }: Awaited<ReturnType<typeof draw>>) =>
  world.log.some((entry) => entry.kind === 'bridge' && entry.link === 'quvo://common/exitTqContainer');

test.each(['glintra', 'protect', 'orders'])(
  '%s: back on the only screen closes the container',
  async (module) => {
    const drawn = await draw(module);

    fireEvent.press(screen.getByRole('button', { name: 'Back' }));

    expect(left(drawn)).toBe(true);
  },
);

test('a screen may answer the back button itself, but not the back key', async () => {
  const onBack = jest.fn();
  const drawn = await draw('orders', { onBack });

  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(onBack).toHaveBeenCalled();
  expect(left(drawn)).toBe(false);

  act(() => void drawn.pressBack());
  expect(left(drawn)).toBe(true);
});
