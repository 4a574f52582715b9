import { Screen, type ScreenProps } from '../../../device/components/Screen';
import { readDevice } from '../readDevice';
import { Away, useAwayWords } from './Away';

interface DevicePageProps extends ScreenProps {
  /** It is to be away for a while. */
  isRestarting?: boolean;
}

/** A page about what the device does. It says so when nobody can know that. */
export function DevicePage({ why, isRestarting, shows, children, ...screen }: DevicePageProps) {
  const awayWords = useAwayWords();
  function reload() {
    // What is missing may come back with the device.
    if (awayWords) readDevice().catch(() => undefined);
    return shows?.reload();
  }
  return (
    <Screen {...screen} why={awayWords ?? why} shows={shows && { ...shows, reload }}>
      {!isRestarting && <Away />}
      {children}
    </Screen>
  );
}
