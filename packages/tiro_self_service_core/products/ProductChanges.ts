import { Subject } from 'rxjs';
import { token } from 'sarvo_core';

/** Flows that change what the customer holds tell it here, so that the product cards are up to date. */
export class ProductChanges {
  /** The back-end knows already: after a withdrawal. */
  readonly done = new Subject<void>();
  /** It will know within half a minute: after a signed contract, or a card activated, replaced, blocked or unblocked. */
  readonly underWay = new Subject<void>();
}
export const ProductChangesToken = token<ProductChanges>('ProductChanges');
