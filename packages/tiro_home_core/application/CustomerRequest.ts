import type { CurrentUser } from 'sarvo_shared_core';
import { isSameCustomer } from '../domain/HomeEvents.ts';

/** A request that is made for the customer who is looking: once at a time, and its reply never reaches another. */
export class CustomerRequest {
  #running: { readonly user: CurrentUser } | undefined;

  start<T>(user: CurrentUser, request: () => Promise<T>, use: (reply: T) => void): void {
    if (this.#running && isSameCustomer(this.#running.user, user)) return;
    const own = { user };
    this.#running = own;
    void request().then((reply) => {
      if (this.#running !== own) return;
      this.#running = undefined;
      use(reply);
    });
  }

  /** The customer has left. */
  forget(): void {
    this.#running = undefined;
  }
}
