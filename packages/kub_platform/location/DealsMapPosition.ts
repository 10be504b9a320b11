/*
 * Turns a stored map into a point in degrees.
 */
import type { StoredMap, StoredValue } from 'kub_storage';

export interface DealsMapPosition {
  readonly lat: number;
  readonly lng: number;
}

export const DealsMapPosition = {
  fromMap: (map: StoredMap): DealsMapPosition => ({ lat: degrees(map.lat), lng: degrees(map.lng) }),
};

// Some writers keep the numbers as texts.
function degrees(stored: StoredValue | undefined): number {
  // A missing or null field becomes 0 and '7.5' becomes 7.5, while 'abc' throws below.
  const value = Number(stored ?? 0);
  if (Number.isNaN(value)) throw new TypeError('Not a number of degrees');
  return value;
}
