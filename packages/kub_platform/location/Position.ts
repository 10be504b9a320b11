/**
 * Describes a place with the readings that came with it; a number the platform does not give is
 * stored as 0, so 0 can also mean unknown.
 */
export interface Position {
  /** In degrees. */
  readonly latitude: number;
  readonly longitude: number;
  readonly timestamp: Date;
  readonly accuracy: number;
  readonly altitude: number;
  readonly heading: number;
  readonly speed: number;
  readonly speedAccuracy: number;
  readonly isMocked: boolean;
}

/** A position that no device measured. */
export function positionAt(latitude: number, longitude: number): Position {
  // Each call reads the clock, so equal places may differ in timestamp.
  return {
    latitude,
    longitude,
    timestamp: new Date(),
    accuracy: 0,
    altitude: 0,
    heading: 0,
    speed: 0,
    speedAccuracy: 0,
    isMocked: false,
  };
}
