import { Screen, type ScreenProps } from '../../../device/components/Screen';
import { Away, useAwayWords } from './Away';

interface DevicePageProps extends ScreenProps {
  /** It is to be away for a while. */
  isRestarting?: boolean;
}

/** A page about what the device does. It says so when nobody can know that. */
export function DevicePage({ why, isRestarting, children, ...screen }: DevicePageProps) {
  return (
    <Screen {...screen} why={useAwayWords() ?? why}>
      {!isRestarting && <Away />}
      {children}
    </Screen>
  );
}
