import { act, fireEvent, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { useState } from 'react';
import { drawIn } from '../../../standin/drawIn';
import { wait } from '../../../standin/testing';
import { loading } from './loading';
import { Sheet } from './Sheet';
import { Text } from './Text';
import { toast } from './toast';

const Price = ({ reply }: { reply?: { amount: number } }) => <Text>{String(reply!.amount)}</Text>;

const Page = () => <Text onPress={() => toast.info('Saved')}>Save</Text>;

test('a toast that is shown before the module has a screen waits for it', async () => {
  toast.info('Welcome back', 0);
  await drawIn('about', Page);

  expect(screen.getByText('Welcome back')).toBeVisible();
});

test('a toast goes by itself, and tells when it has', async () => {
  const onClose = jest.fn();
  await drawIn('about', Page);
  act(() => void toast.info('Saved', 0.05, { onClose }));

  expect(screen.getByText('Saved')).toBeVisible();
  expect(onClose).not.toHaveBeenCalled();
  await waitForElementToBeRemoved(() => screen.queryByText('Saved'));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a toast that is repeated is shown once, and not cut short', async () => {
  await drawIn('about', Page);
  act(() => void toast.info('Offline', 0.3));
  act(() => void toast.info('Offline', 60));
  await wait(600);

  expect(screen.getByText('Offline')).toBeVisible();
});

test('a toast that stands alone takes the place of all others, also where all are to', async () => {
  await drawIn('about', Page);
  act(() => void toast.info('Connecting'));
  act(() => void toast.fail('Switched off', 60, { alone: true }));
  expect(screen.queryByText('Connecting')).toBeNull();

  toast.config({ alone: true });
  act(() => void toast.info('Connected'));
  toast.config({ alone: false });
  expect(screen.queryByText('Switched off')).toBeNull();
  expect(screen.getByText('Connected')).toBeVisible();
});

test('a loading toast keeps all presses away until it is removed', async () => {
  await drawIn('about', Page);
  let key = 0;
  act(() => {
    key = toast.loading();
  });

  expect(screen.getByText('Please wait')).toBeVisible();
  act(() => toast.remove(key));
  expect(screen.queryByText('Please wait')).toBeNull();

  fireEvent.press(screen.getByText('Save'));
  expect(await screen.findByText('Saved')).toBeVisible();
});

test('the loading overlay ends with the work, also when that fails', async () => {
  await drawIn('about', Page);
  let fail = (_: Error) => {};
  const work = new Promise<void>((_, reject) => {
    fail = reject;
  });
  let outcome: Promise<unknown> | undefined;

  act(() => {
    outcome = loading.during(work).catch(({ message }) => message);
  });
  expect(screen.getByRole('progressbar')).toBeVisible();

  await act(async () => fail(new Error('offline')));
  expect(await outcome).toBe('offline');
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('a veil that is shown by a call begins where it was told to, and is taken away without that of others', async () => {
  await drawIn('about', Page);
  act(() => void loading.during(new Promise(() => {})));
  act(() => void loading.show({ top: 7 }));
  expect(screen.getByRole('progressbar')).toHaveStyle({ top: 7 });

  act(() => loading.remove());
  expect(screen.getByRole('progressbar')).not.toHaveStyle({ top: 7 });
});

test('who is asked something while they wait can answer', async () => {
  await drawIn('about', () => (
    <Sheet visible onClose={() => {}}>
      <Text>Have you paid already?</Text>
    </Sheet>
  ));
  act(() => void loading.during(new Promise(() => {})));

  expect(screen.queryByRole('progressbar')).toBeNull();
});

test("Android's screen reader reads the topmost of two popups only", async () => {
  await drawIn('about', () => (
    <>
      <Sheet visible label="Plan" onClose={() => {}}>
        <Price reply={{ amount: 9 }} />
      </Sheet>
      <Sheet visible label="Terms" onClose={() => {}}>
        <Price reply={{ amount: 9 }} />
      </Sheet>
    </>
  ));
  const read = (label: string) =>
    screen.getByLabelText(label, { includeHiddenElements: true }).props.importantForAccessibility;

  expect([read('Plan'), read('Terms')]).toEqual(['no-hide-descendants', 'auto']);
});

test('a popup that cannot be drawn leaves the page under it in reach', async () => {
  // React says so itself.
  jest.spyOn(console, 'error').mockImplementation();
  await drawIn('about', () => {
    const [visible, setVisible] = useState(false);
    return (
      <>
        <Text onPress={() => setVisible(true)}>Buy</Text>
        <Sheet visible={visible} onClose={() => setVisible(false)}>
          <Price />
        </Sheet>
      </>
    );
  });
  fireEvent.press(screen.getByText('Buy'));

  expect(await screen.findByText('That did not work. Please try again.')).toBeVisible();
  expect(screen.getByText('Buy')).toBeVisible();
});
