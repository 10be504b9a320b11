import { Subject } from 'rxjs';
import { token } from 'sarvo_core';

/** Flows that change what the customer holds tell it here, so that what shows it is up to date. */
export class ProductChanges {
  /** The back-end knows already: after a withdrawal. */
  readonly done = new Subject<void>();
  /**
   * It will know within half a minute: after a payment, a signed contract, or a "card" activated, replaced, blocked
   * or unblocked.
   */
  readonly underWay = new Subject<'card' | 'account'>();
  /** Cards and their details are to be read anew. */
  readonly cards = new Subject<void>();
  /** Points of this card contract were spent. */
  readonly points = new Subject<string>();
}
export const ProductChangesToken = token<ProductChanges>('ProductChanges');
