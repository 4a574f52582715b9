import { fireEvent, screen } from '@testing-library/react-native';
import { drawIn } from '../../../standin/drawIn';
import { SwipeRow } from './SwipeRow';
import { Text } from './Text';
import { Touchable } from './Touchable';

test('what a swipe offers can also be asked of the row itself', async () => {
  const onAction = jest.fn();
  await drawIn('share', () => (
    <SwipeRow action="Remove" onAction={onAction}>
      <Touchable>
        <Text>Anna</Text>
      </Touchable>
    </SwipeRow>
  ));

  fireEvent(screen.getByText('Anna'), 'accessibilityAction', { nativeEvent: { actionName: 'Remove' } });

  expect(onAction).toHaveBeenCalledTimes(1);
});
