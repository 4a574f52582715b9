import type { Region } from '../records';

export type Spot = Pick<Region, 'latitude' | 'longitude'>;

/** What a map knows of a spot; some phones write "null" where they know nothing. */
export interface Address {
  administrativeArea?: string;
  locality?: string;
  subLocality?: string;
  name?: string;
}

/** Some streets around a spot. */
export const around = ({ latitude, longitude }: Spot): Region => ({
  latitude,
  longitude,
  latitudeDelta: 0.0070156579860558566,
  longitudeDelta: 0.004999999999938609,
});

export const world: Region = {
  latitude: -3.933549483783274,
  longitude: 20.257983226329088,
  latitudeDelta: 114.4268412823501,
  longitudeDelta: 72.30094525963068,
};

/** The two lines of an address: town and district, then street and house. A map may know only one of them. */
export function linesOf({ administrativeArea, locality, subLocality, name }: Address) {
  const line = (...parts: (string | undefined)[]) =>
    parts.filter((part) => part && !part.includes('null')).join(' ');
  return [line(administrativeArea, locality), line(subLocality, name)].filter(Boolean);
}
