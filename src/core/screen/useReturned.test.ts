import { AppState } from 'react-native';
import { listenToReturns } from './useReturned';

test('who has left for another app before a page was there comes back to it', () => {
  AppState.currentState = 'background';
  const listen = jest
    .spyOn(AppState, 'addEventListener')
    .mockReturnValue({ remove: () => undefined } as never);
  const run = jest.fn();
  listenToReturns(run);
  listen.mock.lastCall![1]('active');

  expect(run).toHaveBeenCalledTimes(1);
});
