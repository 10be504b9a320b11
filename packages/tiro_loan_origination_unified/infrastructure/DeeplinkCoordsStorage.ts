/*
 * Keeps the latitude and longitude of a scan as two separate texts in device storage and hands
 * them back as one record for the workflow's initial data.
 */
import { asText, type KubStorageProvider } from 'kub_storage';

/**
 * Both the storage keys and the property names in the record getCoords returns, which
 * JourneyMemory.begin spreads into initData; renaming one changes both.
 */
const keys = { latitude: 'deeplinkLatitude', longitude: 'deeplinkLongitude' } as const;

/** Where the QR code was scanned that a loan application starts from. */
export class DeeplinkCoordsStorage {
  readonly #storage: KubStorageProvider;

  constructor(storage: KubStorageProvider) {
    this.#storage = storage;
  }

  async setCoords(latitude: string, longitude: string): Promise<void> {
    await this.#storage.insert(keys.latitude, latitude);
    await this.#storage.insert(keys.longitude, longitude);
  }

  /** None unless both are known. */
  async getCoords(): Promise<Readonly<Record<string, string>> | undefined> {
    const latitude = await this.#storage.get(keys.latitude, asText);
    const longitude = await this.#storage.get(keys.longitude, asText);
    // Absence is null, so a coordinate of "0" still counts as known.
    if (latitude === null || longitude === null) return undefined;
    return { [keys.latitude]: latitude, [keys.longitude]: longitude };
  }

  async removeCoords(): Promise<void> {
    await this.#storage.delete(keys.latitude);
    await this.#storage.delete(keys.longitude);
  }
}
