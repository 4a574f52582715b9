import { useNavigation } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { drawIn } from '../../../standin/drawIn';
import { press, pressBack, wait } from '../../../standin/testing';
import { Text } from '../ui/Text';
import { useGoBack } from './useGoBack';
import { useMoveOn } from './useMoveOn';
import { useUnsaved } from './useUnsaved';

let insist: (() => void) | undefined;
const ask = jest.fn((leave: () => void) => {
  insist = leave;
});

function Form() {
  const moveOn = useMoveOn();
  const back = useGoBack();
  const [isSaved, setSaved] = useState(false);
  useUnsaved(!isSaved, ask);
  return (
    <>
      <Text>Form</Text>
      <Text onPress={back}>Back</Text>
      <Text onPress={() => moveOn(back)}>Save</Text>
      <Text onPress={() => setSaved(true)}>Save, and stay</Text>
    </>
  );
}

function Start() {
  const { navigate } = useNavigation<{ navigate: (route: string) => void }>();
  return <Text onPress={() => navigate('Form')}>Open</Text>;
}

const rest = () => wait(400);

async function openForm() {
  await drawIn('about', Start, { Form });
  await press('Open');
  await rest();
  await press('Back');
  expect(ask).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Form')).toBeVisible();
}

beforeEach(() => ask.mockClear());

test('unsaved changes are asked about, and lost only by who insists', async () => {
  await openForm();
  await act(async () => insist?.());
  await rest();

  expect(screen.queryByText('Form')).toBeNull();
});

test('a form that has been saved closes without a question', async () => {
  await openForm();
  await press('Save');
  await rest();

  expect(ask).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Form')).toBeNull();
});

test("the module's first screen asks before it closes, also by the back key", async () => {
  const { world } = await drawIn('about', Form);
  await press('Back');
  pressBack();
  expect(ask).toHaveBeenCalledTimes(2);
  expect(world.log).toEqual([]);

  await act(async () => insist?.());
  expect(world.log).toMatchObject([{ link: 'quvo://tq/exitApp' }]);
});

test("who has saved on the module's first screen is asked nothing on the way out", async () => {
  const { world } = await drawIn('about', Form);
  await press('Save, and stay');
  await press('Back');

  expect(ask).not.toHaveBeenCalled();
  expect(world.log).toMatchObject([{ link: 'quvo://tq/exitApp' }]);
});
