import { token } from 'sarvo_core';
import type { DealsMapPosition } from './DealsMapPosition.ts';

/** The developer's choice between the real position and a made-up one. */
export interface ILocationRepository {
  setFakeLocation(lat: number, lng: number): Promise<void>;
  cleanFakeLocation(): Promise<void>;
  getLastFakeLocation(): Promise<DealsMapPosition | null>;
  saveUseRealLocation(isReal: boolean): Promise<void>;
  loadUseRealLocation(): Promise<boolean>;
}
export const ILocationRepository = token<ILocationRepository>('ILocationRepository');
