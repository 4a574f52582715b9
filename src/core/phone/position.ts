export interface Position {
  latitude: number;
  longitude: number;
}

/** Asks the phone where it is, and the phone its user whether it may say. Some phones never answer. */
export function getPosition(): Promise<Position> {
  // An older host app lacks its native half, which must not keep the module from starting.
  const { default: Geolocation } =
    require('@react-native-community/geolocation') as typeof import('@react-native-community/geolocation');
  return new Promise((resolve, reject) =>
    Geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, { enableHighAccuracy: true }),
  );
}
