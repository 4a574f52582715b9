import type { ViewProps } from 'react-native';

/** For a control that is turned by steps. "slider" would say the same, but not to an iPhone, which then turns nothing. */
export const adjustable = (turn: (by: number) => void): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityActions: steps,
  onAccessibilityAction: ({ nativeEvent }) => turn(nativeEvent.actionName === 'increment' ? 1 : -1),
});

const steps = [{ name: 'increment' }, { name: 'decrement' }];
