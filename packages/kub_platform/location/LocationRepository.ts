/*
 * Keeps the developer's location choice in storage under two separate keys: whether the real
 * position is used, and the last made-up point. Each method is a single read or write, and
 * clearing the point leaves the choice as it was.
 */
import { asBoolean, asModel, type KubStorageProvider } from 'kub_storage';
import { DealsMapPosition } from './DealsMapPosition.ts';
import type { ILocationRepository } from './ILocationRepository.ts';

const useRealKey = 'gps';
const fakePositionKey = 'lastFakePosition';

export class LocationRepository implements ILocationRepository {
  readonly #storage: KubStorageProvider;

  constructor(storage: KubStorageProvider) {
    this.#storage = storage;
  }

  setFakeLocation(lat: number, lng: number): Promise<void> {
    return this.#storage.insert(fakePositionKey, { lat, lng });
  }

  cleanFakeLocation(): Promise<void> {
    return this.#storage.delete(fakePositionKey);
  }

  getLastFakeLocation(): Promise<DealsMapPosition | null> {
    return this.#storage.get(fakePositionKey, asModel(DealsMapPosition.fromMap));
  }

  saveUseRealLocation(isReal: boolean): Promise<void> {
    return this.#storage.insert(useRealKey, isReal);
  }

  async loadUseRealLocation(): Promise<boolean> {
    // With nothing stored the real location is used; a stored false stays false, as ?? replaces
    // only null and undefined.
    return (await this.#storage.get(useRealKey, asBoolean)) ?? true;
  }
}
