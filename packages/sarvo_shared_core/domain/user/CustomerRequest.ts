/**
 * What is loaded for the customer who is looking. Only the reply to the latest request counts, so that no
 * change is missed that was told while an earlier one was under way.
 */
export class CustomerRequest {
  #running: object | undefined;

  get isRunning(): boolean {
    return this.#running !== undefined;
  }

  start<T>(request: () => Promise<T>, use: (reply: T) => void): void {
    const own = {};
    this.#running = own;
    void request().then((reply) => {
      if (this.#running !== own) return;
      this.#running = undefined;
      use(reply);
    });
  }

  /** The customer has left: no reply reaches the next one. */
  forget(): void {
    this.#running = undefined;
  }
}
