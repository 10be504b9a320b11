/*
 * Handles a tap on a card of either generation: first it reports the tap, then it opens the
 * product. Both steps come from the product's own record, reached through ask.
 */
import type { SarvoCore } from 'sarvo_core';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import type { FinancialCardState } from '../products/FinancialCardState.ts';
import { ask } from '../products/products.ts';
import { productTracking } from '../tracking/productTracking.ts';
import type { CardGeneration } from './CardLook.ts';

/** The customer taps a product's card. */
export function openProduct(core: SarvoCore, card: FinancialCardState, generation: CardGeneration): void {
  const { contractNumber } = card.contract.contractInfo;
  ask(card, ({ analytics, open }) => {
    // Without a card name in its analytics, a product reports nothing at all. With one, onOpen
    // replaces the standard click event, but the dashboard event is sent either way.
    if (analytics.card) {
      const app = core.di.get(TiroTrackingServiceToken);
      const { track } = productTracking(core.di, card.product, contractNumber);
      if (analytics.onOpen) analytics.onOpen(track, app);
      else track('financialCardClick');
      void app.trackHomeDashboardEvent({
        event: 'homeDashboardInstallmentsOverviewBannerClick',
        action: 'click',
        label: `installments_overview_banner_${analytics.card}`,
      });
    }
    // A product without open stays where it is.
    open?.(core, contractNumber, generation);
  });
}
