import { AppState } from 'react-native';
import { askPosition } from './askPosition';

export interface Position {
  latitude: number;
  longitude: number;
}

/** Why a phone gives no position, by its own count. */
const has = (code: number) => (reason: unknown) => (reason as { code?: number }).code === code;
const isRefusal = has(1);
export const isSilence = has(3);

/** In ms. The user may have travelled since. */
const maximumAge = 5 * 60_000;

/** Asks the phone where it is, and the phone its user whether it may say. */
export async function getPosition(): Promise<Position> {
  try {
    return await askPosition({ enableHighAccuracy: true, maximumAge, timeout: 8000 });
  } catch (reason) {
    if (isRefusal(reason)) throw reason;
    await questionAnswered();
    // So Android asks satellites alone. Indoors it sees none, and some users let it tell only roughly where they are.
    return askPosition({ maximumAge, timeout: 12_000 });
  }
}

/** An iPhone counts what its user takes to say whether it may as if it were looking. Its question covers the app. */
const questionAnswered = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== 'inactive') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
