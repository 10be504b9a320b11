/*
 * Reads the device's location through expo-location, which is loaded when first needed. The calls
 * pass through one helper that turns the library's failures into GeolocationErrors, and places are
 * converted to Position, with 0 for readings the device does not give.
 */
import type { LocationObject } from 'expo-location';
import { distinctUntilChanged, skip, switchMap, timer } from 'rxjs';
import { GeolocationError, type IGeolocation } from './IGeolocation.ts';
import type { Position } from './Position.ts';

type ExpoLocation = typeof import('expo-location');

async function ask<T>(use: (location: ExpoLocation) => Promise<T>): Promise<T> {
  const location = await import('expo-location');
  try {
    return await use(location);
  } catch (error) {
    // The code tells a denial from other failures: one containing UNAUTHORIZED or DENIED sets
    // isPermissionDenied, while an error without a code does not.
    const code = error instanceof Error && 'code' in error ? String(error.code) : '';
    throw new GeolocationError(String(error), /UNAUTHORIZED|DENIED/.test(code));
  }
}

const isServiceEnabled = () => ask((location) => location.hasServicesEnabledAsync());

/**
 * In serviceChanges the state found at the start and repeated states are left out: checks giving
 * true, true, false, false, true emit false, then true.
 */
export const geolocation: IGeolocation = {
  getCurrent: async () => toPosition(await ask((location) => location.getCurrentPositionAsync())),
  async getLastKnown() {
    const known = await ask((location) => location.getLastKnownPositionAsync());
    // Having no known position is no failure, so null passes through unconverted.
    return known && toPosition(known);
  },
  isServiceEnabled,
  // The system tells nobody, so it is asked while somebody listens.
  serviceChanges: timer(0, 2000).pipe(switchMap(isServiceEnabled), distinctUntilChanged(), skip(1)),
};

function toPosition({ coords, timestamp, mocked }: LocationObject): Position {
  return {
    latitude: coords.latitude,
    longitude: coords.longitude,
    timestamp: new Date(timestamp),
    accuracy: coords.accuracy ?? 0,
    altitude: coords.altitude ?? 0,
    heading: coords.heading ?? 0,
    speed: coords.speed ?? 0,
    speedAccuracy: 0,
    isMocked: mocked ?? false,
  };
}
