/*
 * Keeps one mark in storage for a purchase once its introduction was seen.
 */
import { asBoolean, type KubStorageProvider } from 'kub_storage';
import { token } from 'sarvo_core';
import type { Purchase } from '../domain/Purchase.ts';

/**
 * Gives "visited_qr" for "qr". With another prefix or other purchase names, marks already stored
 * would not be found, and customers would see the introductions again.
 */
const keyOf = (purchase: Purchase) => `visited_${purchase}`;

/** Which introductions the customer has seen. */
export class Introductions {
  readonly #storage: Pick<KubStorageProvider, 'get' | 'insert'>;

  constructor(storage: Pick<KubStorageProvider, 'get' | 'insert'>) {
    this.#storage = storage;
  }

  async isVisited(purchase: Purchase): Promise<boolean> {
    // Anything but a stored true, such as no entry yet, counts as not seen.
    return (await this.#storage.get(keyOf(purchase), asBoolean)) === true;
  }

  visit(purchase: Purchase): Promise<void> {
    return this.#storage.insert(keyOf(purchase), true);
  }
}
export const IntroductionsToken = token<Introductions>('Introductions');
