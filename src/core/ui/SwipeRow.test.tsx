import { screen } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { press, swipe, takeAction } from '../../../standin/testing';
import { SwipeRow } from './SwipeRow';
import { Text } from './Text';
import { Touchable } from './Touchable';

const onPress = jest.fn();
const onAction = jest.fn();

const Anna = () => (
  <SwipeRow action="Remove" onAction={onAction}>
    <Touchable onPress={onPress}>
      <Text>Anna</Text>
    </Touchable>
  </SwipeRow>
);

beforeEach(jest.clearAllMocks);

test('a swipe uncovers what can be done with a row, and the row is as before once it is done', async () => {
  await drawIn('share', Anna);
  expect(screen.queryByText('Remove')).toBeNull();
  await swipe('Anna', -90);
  await press('Remove');
  expect(onAction).toHaveBeenCalledTimes(1);

  expect(screen.queryByText('Remove')).toBeNull();
  await press('Anna');
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('what a swipe offers can also be asked of the row itself', async () => {
  await drawIn('share', Anna);
  takeAction(screen.getByText('Anna'), 'Remove');

  expect(onAction).toHaveBeenCalledTimes(1);
});
