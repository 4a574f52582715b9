/*
 * Plays the phone's location and address lookups from its settings. `placeModules` reads `phone`
 * at each request, so a setting changed on that object counts from the next request on. Positions
 * are answered through callbacks, addresses through a promise.
 */
import type { World } from './world';

interface Spot {
  latitude: number;
  longitude: number;
}

interface Refusal {
  code: number;
  message: string;
}

interface Wish {
  enableHighAccuracy?: boolean;
  timeout: number;
}

/** Where this phone is. */
const here = { latitude: 51.5395, longitude: -0.1426, accuracy: 12 };

/** What the native halves of the map and of the phone's sense of place answer. */
export function placeModules({ phone }: Pick<World, 'phone'>) {
  /** Whether it asks the user first. */
  let asks = true;
  return {
    RNCGeolocation: {
      addListener() {},
      removeListeners() {},
      setConfiguration({ skipPermissionRequests }: { skipPermissionRequests: boolean }) {
        // Kept for later position requests: a `rough` phone gives its position only after asking
        // has been switched off here.
        asks = !skipPermissionRequests;
      },
      getCurrentPosition(
        { enableHighAccuracy, timeout }: Wish,
        tell: (found: object) => void,
        fail: (refusal: Refusal) => void,
      ) {
        // High accuracy rules out `indoors` and `rough`. What is not known either fails at once,
        // with code 1 or 2, or falls through to code 3 once `timeout` has passed, as `silent`
        // does.
        const isKnown =
          phone.position === 'given' ||
          (phone.position === 'indoors' && !enableHighAccuracy) ||
          (phone.position === 'rough' && !enableHighAccuracy && !asks);
        if (isKnown) tell({ coords: here, timestamp: Date.now() });
        else if (phone.position === 'refused') fail({ code: 1, message: 'The user has refused' });
        else if (phone.position === 'rough' && enableHighAccuracy)
          fail({ code: 2, message: 'No location provider available.' });
        else setTimeout(fail, timeout, { code: 3, message: 'The phone has not found out in time' });
      },
    },
    RNMapsAirModule: {
      async getAddressFromCoordinates(_: unknown, spot: Spot) {
        if (phone.offline) throw new Error('Can not get address location');
        return addressAt(spot);
      },
    },
  };
}

const districts = ['Camden', 'Highgate', 'Islington', 'Kentish Town', 'Primrose Hill'];
const streets = ['Arlington Road', 'Bell Lane', 'Canal Walk', 'Delancey Street', 'Elm Row', 'Fig Tree Close'];

/** Every spot has a made-up address; far out at sea there is only the name of the sea. */
function addressAt({ latitude, longitude }: Spot) {
  if (longitude < -10) return { administrativeArea: 'Atlantic Ocean', name: 'null' };
  // The absolute value keeps the index from going negative. For `here` the sum is 51.3969: times
  // 50 gives 2569, and 2569 % 5 is 4, Primrose Hill.
  const pick = (names: string[], size: number) =>
    names[Math.abs(Math.floor((latitude + longitude) * size)) % names.length];
  return {
    administrativeArea: 'London',
    locality: pick(districts, 50),
    subLocality: pick(streets, 400),
    name: String((Math.abs(Math.floor(latitude * 5000)) % 80) + 1),
  };
}
