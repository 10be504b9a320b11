/*
 * Builds a location repository around a storage, with the flag for the real position and the
 * made-up point under separate keys, so that either changes without the other.
 */
import { asBoolean, asModel, type KubStorageProvider } from 'kub_storage';
import { DealsMapPosition } from './DealsMapPosition.ts';
import type { ILocationRepository } from './ILocationRepository.ts';

/**
 * Values already stored are found by these names; a renamed key would read as nothing stored.
 */
const useRealKey = 'gps';
const fakePositionKey = 'lastFakePosition';

export const locationRepository = (storage: KubStorageProvider): ILocationRepository => ({
  setFakeLocation: (lat, lng) => storage.insert(fakePositionKey, { lat, lng }),
  cleanFakeLocation: () => storage.delete(fakePositionKey),
  getLastFakeLocation: () => storage.get(fakePositionKey, asModel(DealsMapPosition.fromMap)),
  saveUseRealLocation: (isReal) => storage.insert(useRealKey, isReal),
  // With no flag stored, the real position is used.
  loadUseRealLocation: async () => (await storage.get(useRealKey, asBoolean)) ?? true,
});
