import type { SarvoCore } from 'sarvo_core';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import type { FinancialCardState } from '../products/FinancialCardState.ts';
import { ask } from '../products/products.ts';
import { SelfServiceTrackingServiceToken } from '../tracking/SelfServiceTrackingService.ts';

/** The customer pays for a product from its card. */
export function repayProduct(core: SarvoCore, card: FinancialCardState): void {
  ask(card, ({ analytics, repay }, contract) => {
    const { contractNumber } = contract.contractInfo;
    const products = core.di.get(SelfServiceTrackingServiceToken);
    if (analytics.onRepay) {
      analytics.onRepay({ app: core.di.get(TiroTrackingServiceToken), products }, contractNumber);
    } else if (analytics.card) {
      void products.trackFinancialCardRepayClick(contractNumber, card.product);
    }
    repay(core, contract);
  });
}
