/*
 * Puts the common key-value store on top of a `Box`, which holds the values and writes them to the
 * platform's storage. Reads come straight from the box's map, and writes wait for the box. Changes
 * made elsewhere arrive through `foreignChanges` and are passed to the watchers.
 */
import type { Logger } from 'sarvo_shared_core';
import { Box, type BoxChanges } from '../box/Box.ts';
import type { StorageBox } from '../box/StorageBox.ts';
import { platformStorage } from '../platform/platformStorage';
import type { IKubSecureStorage } from '../secure/IKubSecureStorage.ts';
import { ReactiveStorageProviderBase } from './ReactiveStorageProviderBase.ts';
import type { StoredValue } from './StoredValue.ts';

/** A store in an encrypted box that survives restarts. */
export class BoxStorageProvider extends ReactiveStorageProviderBase {
  /** None after `close`: then it is an empty store that keeps nothing. */
  #box: Box | undefined;

  constructor(name: string, logger: Logger, box: Box) {
    super(name, logger);
    this.#box = box;
    box.foreignChanges.subscribe((changes) => this.#tellWatchers(changes));
  }

  static async asyncInit(
    name: StorageBox,
    logger: Logger,
    secureStorage: IKubSecureStorage,
  ): Promise<BoxStorageProvider> {
    // Neither needs the other, so both are got at once; the box needs the two of them.
    const [backend, cipher] = await Promise.all([platformStorage.openBox(name), secureStorage.cipher()]);
    const report = (problem: string, error?: unknown) => logger.e(`${name}: ${problem}`, error);
    const box = await Box.open(backend, cipher, report);
    return new BoxStorageProvider(name, logger, box);
  }

  protected get values(): ReadonlyMap<string, StoredValue> {
    return this.#box?.values ?? new Map();
  }

  /**
   * Where the base class does nothing, a box may have to catch up with another tab.
   */
  override async refresh(key: string): Promise<void> {
    await this.#box?.refresh([key]);
  }

  protected async write(changes: BoxChanges): Promise<void> {
    await this.#box?.write(changes);
  }

  protected async clear(): Promise<void> {
    await this.#box?.clear();
  }

  async close(): Promise<void> {
    const box = this.#box;
    // Let go before the wait, so that calls made while the box closes already meet an empty store.
    this.#box = undefined;
    await box?.close();
    await this.showAllResults();
  }

  #tellWatchers(changes: BoxChanges): void {
    for (const [key, value] of changes) {
      // An undefined value stands for a deleted key, which ends its streams.
      if (value === undefined) this.watchers.end(key);
      else this.watchers.publish(key, value);
    }
  }
}
