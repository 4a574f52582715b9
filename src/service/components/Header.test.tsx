/*
 * Draws the header on the only screen and tries both ways back, the button and the phone's back
 * key. Leaving is read from the exitTqContainer calls that the host was told.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { pressBack } from '../../../standin/testing';
import { Header, type HeaderProps } from './Header';

const draw = (module: string, props?: HeaderProps) =>
  drawIn(module, () => <Header title="Order Detail" {...props} />);
/**
 * One call or more counts as having left.
 */
const left = ({ world }: Awaited<ReturnType<typeof draw>>) => world.told('exitTqContainer').length > 0;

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
  // Checked before the back key is pressed, so that the exit seen afterwards can only come from
  // the key.
  expect(left(drawn)).toBe(false);

  pressBack();
  expect(left(drawn)).toBe(true);
});
