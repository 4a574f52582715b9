import { NativeModules } from 'react-native';
import type { Position } from './position';

/** A browser's own position is of no use for the phone that it plays. */
export const getPosition = (): Promise<Position> =>
  new Promise((resolve, reject) =>
    NativeModules.RNCGeolocation.getCurrentPosition(
      {},
      ({ coords }: { coords: Position }) => resolve(coords),
      reject,
    ),
  );
