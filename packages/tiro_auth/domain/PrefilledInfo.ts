/** Whom the customer said to be, handed on to the journeys that help them back into their account. */
export interface PrefilledInfo {
  /** Shown in place of the user name where that must not be read. */
  readonly maskedUsername?: string | undefined;
  /** Or the phone number. */
  readonly username: string;
}
