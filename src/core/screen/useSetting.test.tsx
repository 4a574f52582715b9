import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { drawIn } from '../../../standin/drawIn';
import { Switch } from '../ui/Switch';
import { useSetting } from './useSetting';

/** A switch for something that the outside holds, and answers for as the test says. */
async function drawSwitch(sure = true) {
  const onFailure = jest.fn();
  let answer = { yes: () => {}, no: (_: unknown) => {} };
  const write = jest.fn(
    () =>
      new Promise<void>((yes, no) => {
        answer = { yes, no };
      }),
  );
  await drawIn('about', () => {
    const [held, setHeld] = useState(false);
    const { value, change } = useSetting({
      value: held,
      write: async (next) => {
        await write();
        setHeld(next);
      },
      confirm: async () => sure,
      onFailure,
    });
    return <Switch label="Alarm" value={value} onChange={change} throttle={false} />;
  });
  const press = () => act(async () => void fireEvent.press(screen.getByRole('switch')));
  return {
    press,
    write,
    onFailure,
    settle: (how: keyof typeof answer) => act(async () => answer[how]('no')),
  };
}

test('a setting shows its new value while it is written, once, and keeps it', async () => {
  const { press, write, settle } = await drawSwitch();
  await press();
  await press();
  expect(screen.getByRole('switch')).toBeChecked();
  expect(write).toHaveBeenCalledTimes(1);

  await settle('yes');
  expect(screen.getByRole('switch')).toBeChecked();
});

test('a setting that is refused shows the old value, and says so', async () => {
  const { press, settle, onFailure } = await drawSwitch();
  await press();
  await settle('no');

  expect(screen.getByRole('switch')).not.toBeChecked();
  expect(onFailure).toHaveBeenCalledWith('no');
});

test('who is not sure changes nothing, and reads nothing', async () => {
  const { press, write, onFailure } = await drawSwitch(false);
  await press();

  expect(screen.getByRole('switch')).not.toBeChecked();
  expect(write).not.toHaveBeenCalled();
  expect(onFailure).not.toHaveBeenCalled();
});
