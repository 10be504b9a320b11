import { SarvoCacheManager } from 'kub_platform';
import { token } from 'sarvo_core';
import type { Logger } from 'sarvo_shared_core';
import type { IdentityStorage } from './IdentityStorage.ts';

interface CustomerEntriesOptions {
  readonly storage: Pick<IdentityStorage, 'getOwner' | 'setOwner'>;
  /** Each empties something that belongs to the customer. */
  readonly wipes: readonly (() => Promise<void>)[];
  readonly logger: Logger;
}

/** What the device keeps for a customer besides the session. */
export class CustomerEntries {
  readonly #options: CustomerEntriesOptions;

  constructor(options: CustomerEntriesOptions) {
    this.#options = options;
  }

  /** One store that fails must not keep what is in the others. */
  async empty(): Promise<void> {
    const { wipes, logger } = this.#options;
    const done = await Promise.allSettled([
      SarvoCacheManager.shared.emptyCache(),
      ...wipes.map((wipe) => wipe()),
    ]);
    SarvoCacheManager.recreate();
    for (const result of done)
      if (result.status === 'rejected') logger.wtf('Entries of a customer are left', result.reason);
  }

  /** A session that ended by itself left them for its customer to come back to, and for nobody else. */
  async keepFor(customer: string): Promise<void> {
    const { storage } = this.#options;
    const owner = await storage.getOwner();
    if (owner === customer) return;
    if (owner !== undefined) await this.empty();
    await storage.setOwner(customer);
  }
}

export const CustomerEntriesToken = token<CustomerEntries>('CustomerEntries');
