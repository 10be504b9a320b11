import { token } from 'sarvo_core';

interface Block {
  readonly outcome: Promise<boolean>;
  readonly end: (result: boolean) => void;
}

/** The gate before all authorised requests. They wait while it is taken, so that none travels with an old token. */
export class ApiLocker {
  #block: Block | undefined;
  #logoutInProgress = false;
  #sessions = 1;

  /** While a sign-out runs, only the requests that belong to it may pass. */
  get logoutInProgress(): boolean {
    return this.#logoutInProgress;
  }

  set logoutInProgress(isInProgress: boolean) {
    if (isInProgress) this.#sessions++;
    this.#logoutInProgress = isInProgress;
  }

  /** Gives whether the session of now is still the same when it is called. */
  watchSession(): () => boolean {
    const session = this.#sessions;
    return () => this.#sessions === session && !this.#logoutInProgress;
  }

  get locked(): boolean {
    return this.#block !== undefined;
  }

  /** What those who wait will hear: whether there is a new token. False at once when the gate is free. */
  get outcome(): Promise<boolean> {
    return this.#block?.outcome ?? Promise.resolve(false);
  }

  /** Takes the gate, unless somebody has it already. */
  block(): boolean {
    if (this.locked) return false;
    let end: Block['end'] = () => {};
    const outcome = new Promise<boolean>((resolve) => {
      end = resolve;
    });
    this.#block = { outcome, end };
    return true;
  }

  unblock(result: boolean): void {
    this.#block?.end(result);
    this.#block = undefined;
  }

  toString(): string {
    return `🐶 🔐 [locked: ${this.locked}, logoutInProgress: ${this.logoutInProgress}]`;
  }
}
export const ApiLockerToken = token<ApiLocker>('ApiLocker');
