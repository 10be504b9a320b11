import { asMap, asNumber, type KubStorageProvider, type StorageReader } from 'kub_storage';
import { SharedValue } from 'sarvo_shared';
import type { Logger } from 'sarvo_shared_core';

type Counts = { readonly [contractNumber: string]: number };

const readCounts: StorageReader<Counts> = (stored) =>
  Object.fromEntries(Object.entries(asMap(stored)).map(([contract, count]) => [contract, asNumber(count)]));

interface Services {
  /** One that outlives restarts. */
  readonly storage: Pick<KubStorageProvider, 'refresh' | 'get' | 'insert'>;
  readonly logger: Logger;
}

/** How often customers tried in vain to set up the direct debit of a contract: each time they are advised otherwise. */
export class FailedTries {
  readonly #counts: SharedValue<Counts>;

  constructor(services: Services) {
    this.#counts = new SharedValue('directDebitFailures', { ...services, read: readCounts, initial: {} });
  }

  async of(contractNumber: string): Promise<number> {
    return (await this.#counts.get())[contractNumber] ?? 0;
  }

  /** Gives how many there are now. */
  async add(contractNumber: string): Promise<number> {
    await this.#counts.change((counts) => ({
      ...counts,
      [contractNumber]: (counts[contractNumber] ?? 0) + 1,
    }));
    return this.of(contractNumber);
  }

  forget(contractNumber: string): Promise<void> {
    return this.#counts.change(({ [contractNumber]: _, ...others }) => others);
  }
}
