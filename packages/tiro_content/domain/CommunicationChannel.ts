/** A way to reach the lender. */
export interface CommunicationChannel {
  readonly id: string;
  /** What kind it is, by the back-end's name. */
  readonly key: string;
  readonly title: string;
  /** A number, an address or a page. */
  readonly value: string;
  readonly iconUrl: string;
}
