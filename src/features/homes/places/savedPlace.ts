import type { HomeDetails, Place } from '../records';

/** How much of the map a place shows that was saved without it, in degrees. */
const usualDelta = 0.035186510055474685;

/** Where a home is; nothing where the cloud does not know it whole. */
export function placeOf({ location = {} }: HomeDetails): Place | undefined {
  const { address, latitude, longitude, latitudeDelta, longitudeDelta } = location;
  if (!address || !Number(latitude) || !Number(longitude)) return undefined;
  return {
    address,
    latitude: Number(latitude),
    longitude: Number(longitude),
    latitudeDelta: Number(latitudeDelta) || usualDelta,
    longitudeDelta: Number(longitudeDelta) || usualDelta,
  };
}
