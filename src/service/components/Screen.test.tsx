/*
 * Draws whole screens and checks what the back button and back key do, how a failed page without a
 * header offers a retry, and who gets the back key when a dialog is open. Leaving is read from the
 * exitTqContainer calls that the host was told.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { drawIn } from '../../../standin/drawIn';
import { pressBack } from '../../../standin/testing';
import { Screen, type ScreenProps } from './Screen';
import { showDialog } from './showDialog';

const draw = (module: string, header?: ScreenProps['header']) =>
  drawIn(module, () => <Screen header={{ title: 'Order Detail', ...header }} />);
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
  // The button's own handler has run and nothing has left yet, so the later exit belongs to the
  // key alone.
  expect(left(drawn)).toBe(false);

  pressBack();
  expect(left(drawn)).toBe(true);
});

test('a page without a header can say in words of its own why it is not there', async () => {
  const reload = jest.fn();
  // `reload` is handed on as the retry of the failure view, which is why "Try again" calls it.
  await drawIn('orders', () => <Screen noHeader why="Sold out" shows={{ failed: true, reload }} />);

  expect(screen.getByText('Sold out')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  expect(reload).toHaveBeenCalledTimes(1);
});

/**
 * Set whenever LoadingPage draws, so that the test can end the loading from outside.
 */
let finishLoading: (() => void) | undefined;

function LoadingPage() {
  const [state, setState] = useState('loading');
  finishLoading = () => setState('loaded');
  // The changing key mounts a new Screen once loading ends, so its back key handling is set up
  // again, after the dialog has opened.
  return <Screen key={state} header={{ title: state }} />;
}

test('the back key closes a dialog that opened while its page was loading', async () => {
  const { world } = await drawIn('protect', LoadingPage);
  // The dialog has to open before loading finishes, or the page would not be the later of the two.
  act(() => showDialog({ title: 'Delete the report?' }));
  act(() => finishLoading?.());
  pressBack();

  await waitFor(() => expect(screen.queryByText('Delete the report?')).toBeNull());
  // The key closed the dialog and did not leave the container as well.
  expect(world.told('exitTqContainer')).toEqual([]);
});
