import type { GeolocationError, GeolocationOptions } from '@react-native-community/geolocation';
import type { Position } from './position';

/** Rejects with the phone's reason. */
export function askPosition(options: GeolocationOptions): Promise<Position> {
  // An older host app lacks its native half, which must not keep the module from starting.
  const { default: Geolocation } =
    require('@react-native-community/geolocation') as typeof import('@react-native-community/geolocation');
  // Android would at once ask whoever lets it say only roughly where it is whether it may not be precise after all.
  Geolocation.setRNConfiguration({
    skipPermissionRequests: !options.enableHighAccuracy,
    enableBackgroundLocationUpdates: false,
  });
  return new Promise((resolve, reject: (reason: GeolocationError) => void) =>
    Geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, options),
  );
}
