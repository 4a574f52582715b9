import { Screen, type ScreenProps } from '../../../device/components/Screen';
import { Away, useAwayWords } from './Away';

/** A page about what the device does. It says so when nobody can know that. */
export function DevicePage({ why, children, ...screen }: ScreenProps) {
  return (
    <Screen {...screen} why={useAwayWords() ?? why}>
      <Away />
      {children}
    </Screen>
  );
}
