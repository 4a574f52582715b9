import { NativeModules } from 'react-native';
import type { Position } from './position';

/** The position of the phone that the browser plays, not its own. */
export const askPosition = (options: object): Promise<Position> =>
  new Promise((resolve, reject) =>
    NativeModules.RNCGeolocation.getCurrentPosition(
      options,
      ({ coords }: { coords: Position }) => resolve(coords),
      reject,
    ),
  );
