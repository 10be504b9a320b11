/*
 * Keeps a flag per product that tells whether its introduction may be skipped. Reading treats a
 * failure or a missing value as false, so the introduction is shown again; failed writes reach the
 * caller.
 */
import { asBoolean, type KubStorageProvider } from 'kub_storage';
import type { Product } from '../products/FinancialCardState.ts';

/**
 * introductionOf in readNotes.ts builds the same key, so the two must change together.
 */
const keyOf = (product: Product) => `contractIntroIsDone_${product}`;

/** Which products the customer was introduced to. */
export class ContractIntroStorage {
  readonly #storage: Pick<KubStorageProvider, 'get' | 'insert' | 'delete'>;

  constructor(storage: Pick<KubStorageProvider, 'get' | 'insert' | 'delete'>) {
    this.#storage = storage;
  }

  async canSkipInfo(product: Product): Promise<boolean> {
    return (await this.#storage.get(keyOf(product), asBoolean).catch(() => false)) ?? false;
  }

  setSkipShowInfo(product: Product): Promise<void> {
    return this.#storage.insert(keyOf(product), true);
  }

  async removeSkipInfo(product: Product): Promise<void> {
    await this.#storage.delete(keyOf(product));
  }
}
