import type { Observable } from 'rxjs';
import type { Position } from './Position.ts';

/** The platform's own location. Its failures are `GeolocationError`s. */
export interface IGeolocation {
  getCurrent(): Promise<Position>;
  /** Never asks the customer for anything. */
  getLastKnown(): Promise<Position | null>;
  isServiceEnabled(): Promise<boolean>;
  /** Each time the customer switches it on or off. */
  readonly serviceChanges: Observable<boolean>;
}

export class GeolocationError extends Error {
  override readonly name = 'GeolocationError';
  readonly isPermissionDenied: boolean;

  constructor(message: string, isPermissionDenied: boolean) {
    super(message);
    this.isPermissionDenied = isPermissionDenied;
  }
}
