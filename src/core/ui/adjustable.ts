import { Platform, type ViewProps } from 'react-native';

/**
 * For a control that is turned by steps. `more` is what else a screen reader offers there, by the words that it says.
 * "slider" would say the same as the role, but not to an iPhone, which then turns nothing.
 */
export function adjustable(turn: (by: number) => void, more: Record<string, () => void> = {}): ViewProps {
  const acts: typeof more = { ...more, increment: () => turn(1), decrement: () => turn(-1) };
  // An iPhone turns it by its role alone, and would offer these names as they are, in English.
  const steps = Platform.OS === 'ios' ? [] : [{ name: 'increment' }, { name: 'decrement' }];
  return {
    accessible: true,
    accessibilityRole: 'adjustable',
    accessibilityActions: [...steps, ...Object.keys(more).map((label) => ({ name: label, label }))],
    onAccessibilityAction: ({ nativeEvent }) => acts[nativeEvent.actionName]?.(),
  };
}
