/*
 * Carries out the action behind a card's button: repaying is passed on to repayProduct, while the
 * other cases track the tap and push a screen. Activating and unblocking lead to the same card
 * settings and differ only in the event sent.
 */
import type { SarvoCore } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { type FinancialCardState, isLoan } from '../products/FinancialCardState.ts';
import { productTracking } from '../tracking/productTracking.ts';
import type { CardAction, CardGeneration } from './CardLook.ts';
import { repayProduct } from './repayProduct.ts';

/** Does what a card's button says. */
export function runCardAction(
  core: SarvoCore,
  card: FinancialCardState,
  action: CardAction,
  generation: CardGeneration,
): void {
  const { product } = card;
  const { contractNumber } = card.contract.contractInfo;
  // These events go out under 'creditCard' whatever the product is, which is why 'contactUs' adds
  // the real product as cd_product_type.
  const ofCard = productTracking(core.di, 'creditCard', contractNumber);
  switch (action) {
    case 'repay':
      repayProduct(core, card);
      break;
    case 'contactUs': {
      // The exception depends on the generation: the first sends no contact event for loans, the
      // second none for credit cards.
      const isUntold = generation === 'first' ? isLoan(card) : card.product === 'creditCard';
      if (!isUntold) ofCard.track('creditCardContactCustomService', {}, { cd_product_type: product });
      void core.navigator.pushTyped(Screens.ContactUsScreen);
      break;
    }
    case 'activateCard':
      ofCard.track('creditCardActivate');
      openCardSettings(core, card);
      break;
    case 'unblockCard':
      ofCard.track('creditCardUnblock');
      openCardSettings(core, card);
      break;
  }
}

function openCardSettings({ navigator }: SarvoCore, card: FinancialCardState): void {
  // Loans have no card data to read, so their pcid stays undefined.
  const pcid = isLoan(card) ? undefined : card.contract.creditCardData?.pcid;
  const { contractNumber } = card.contract.contractInfo;
  void navigator.pushTyped(Screens.CardsManagementScreen, {
    arguments: { pcid, contractNumber, fromCardDetail: true },
  });
}
