/** Somebody from the device's phone book. */
export interface PickedContact {
  readonly fullName: string | undefined;
  /** As the customer wrote them. */
  readonly phoneNumbers: readonly string[];
}

/** None when the customer picks nobody, or keeps the phone book to themselves. */
export type PickContact = () => Promise<PickedContact | undefined>;
