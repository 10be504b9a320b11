import { renderer } from 'dynamic_forms/rendering';
import type { LoanElement } from 'tiro_loan_shared';
import {
  FallbackOffer,
  NoOffers,
  OfferChip,
  OfferDescription,
  OfferMenu,
  OfferMenuItem,
  OfferStep,
} from '../../domain/offerMenu/OfferMenu.ts';
import { FallbackOfferView } from './FallbackOfferView.tsx';
import { NoOffersView } from './NoOffersView.tsx';
import { OfferMenuView } from './OfferMenuView.tsx';

/** What the lender has for the customer: several offers, another one, or none. */
export const offerMenuElements: readonly LoanElement[] = [
  OfferChip,
  OfferDescription,
  OfferMenuItem,
  OfferStep,
  renderer(FallbackOffer, FallbackOfferView),
  renderer(NoOffers, NoOffersView),
  renderer(OfferMenu, OfferMenuView),
];
