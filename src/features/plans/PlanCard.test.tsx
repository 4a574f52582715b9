import { screen } from '@testing-library/react-native';
import { createStandin } from '../../../standin/testing';

test.each([
  ['the card of a free plan', 'QuvoProtectFreeStrategy', { deviceId: 'cam-5' }, 'Free Trial Plan'],
  [
    'the camera that the user comes from',
    'QuvoProtectStrategyDetail',
    { deviceId: 'cam-1', strategyId: 7001 },
    'Front door',
  ],
])('%s, which leads nowhere, is no button to a screen reader', async (_, entry, params, words) => {
  await createStandin().render(entry, { ...params, channelId: '0' });
  await screen.findAllByText(words);

  const buttons = screen.UNSAFE_queryAllByProps({ role: 'button' });
  expect(buttons.filter(({ type, props }) => typeof type === 'string' && !props.onClick)).toEqual([]);
});
