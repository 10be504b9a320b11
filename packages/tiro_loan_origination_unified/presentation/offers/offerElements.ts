import { renderer } from 'dynamic_forms/rendering';
import { StringValueHolder } from 'sarvo_dynamic_forms/forms';
import type { LoanElement } from 'tiro_loan_shared';
import {
  ProductDetail,
  ProductOfferDetailCash,
  ProductOfferDetailCredit,
  Terms,
} from '../../domain/offers/ProductOffer.ts';
import { LabelValuePair, VasBenefits, VasProduct } from '../../domain/offers/VasProduct.ts';
import { ProductOfferDetailView } from './ProductOfferDetailView.tsx';

/** What the step consists of in which the customer chooses amount, term and services. */
export const offerElements: readonly LoanElement[] = [
  LabelValuePair,
  ProductDetail,
  StringValueHolder,
  Terms,
  VasBenefits,
  VasProduct,
  renderer(ProductOfferDetailCash, ProductOfferDetailView),
  renderer(ProductOfferDetailCredit, ProductOfferDetailView),
];
