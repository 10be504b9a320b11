/*
 * Starts a repayment from a card: the tap is tracked first, then the product's own repay takes
 * over with the contract.
 */
import type { SarvoCore } from 'sarvo_core';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import type { FinancialCardState } from '../products/FinancialCardState.ts';
import { ask } from '../products/products.ts';
import { productTracking } from '../tracking/productTracking.ts';

/** The customer pays for a product from its card. */
export function repayProduct(core: SarvoCore, card: FinancialCardState): void {
  ask(card, ({ analytics, repay }, contract) => {
    const { contractNumber } = contract.contractInfo;
    const { track } = productTracking(core.di, card.product, contractNumber);
    // onRepay replaces the standard event; a product with neither onRepay nor a card name repays
    // untracked.
    if (analytics.onRepay) analytics.onRepay(track, core.di.get(TiroTrackingServiceToken));
    else if (analytics.card) track('financialCardRepayClick');
    repay(core, contract);
  });
}
