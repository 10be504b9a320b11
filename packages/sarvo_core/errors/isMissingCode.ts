/** Code that the network neither brought nor refused so far. */
export class LateCode extends Error {
  readonly arrival: Promise<unknown>;
  /** It was asked for before. The next try starts the app anew. */
  readonly isStuck: boolean;

  constructor(arrival: Promise<unknown>, isStuck: boolean) {
    super();
    this.arrival = arrival;
    this.isStuck = isStuck;
  }
}

/** Code that only a newer version of the app can have, which must not be loaded unasked now. */
export class OldVersion extends Error {}

/** Whether the network, or a newer version on the host, kept code from the app. Anything else is a fault in it. */
export const isMissingCode = (error: unknown): boolean =>
  error instanceof LateCode ||
  (error instanceof Error &&
    // The bundler's words. Many hosts answer with the app's page in place of a file that is gone.
    (error.name === 'AsyncRequireError' || error.message.includes('did not finish registering its modules')));
