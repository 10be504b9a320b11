/*
 * Reads the location through the browser's geolocation, wrapping its callbacks in a promise that
 * fails with a GeolocationError. No change of the device's switch is reported here, so
 * serviceChanges never emits.
 */
import { NEVER } from 'rxjs';
import { GeolocationError, type IGeolocation } from './IGeolocation.ts';
import type { Position } from './Position.ts';

function ask(options?: PositionOptions): Promise<Position> {
  return new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      (position) => resolve(toPosition(position)),
      (error) => reject(new GeolocationError(error.message, error.code === error.PERMISSION_DENIED)),
      options,
    );
  });
}

export const geolocation: IGeolocation = {
  // Sets no timeout, so it can stay pending while the browser's question is open; a limit is up to
  // the caller.
  getCurrent: () => ask(),
  async getLastKnown() {
    const { state } = await navigator.permissions.query({ name: 'geolocation' });
    // In another state, reading could open the browser's question, which getLastKnown must not do.
    if (state !== 'granted') return null;
    // Only what the browser already knows; it reports an error when that is nothing.
    return ask({ maximumAge: Number.POSITIVE_INFINITY, timeout: 0 }).catch(() => null);
  },
  // Tells whether the browser offers geolocation, not whether the device's location is switched
  // on.
  isServiceEnabled: async () => 'geolocation' in navigator,
  serviceChanges: NEVER,
};

function toPosition({ coords, timestamp }: GeolocationPosition): Position {
  return {
    latitude: coords.latitude,
    longitude: coords.longitude,
    timestamp: new Date(timestamp),
    accuracy: coords.accuracy,
    altitude: coords.altitude ?? 0,
    heading: coords.heading ?? 0,
    speed: coords.speed ?? 0,
    speedAccuracy: 0,
    isMocked: false,
  };
}
