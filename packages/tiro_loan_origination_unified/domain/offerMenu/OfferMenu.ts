import {
  boolean,
  children,
  element,
  integer,
  oneOf,
  optional,
  settable,
  text,
  withDefault,
} from 'dynamic_forms';
import type { LoanOfferModel } from 'tiro_domain';
import { CompletedElement } from 'tiro_loan_shared/forms';

/**
 * Steps and descriptions share these properties, which lets toBlockItem take either of them.
 */
const illustrated = { description: text, imageUrl: text, title: text };

export class OfferStep extends element('offerStep', illustrated) {}
export class OfferDescription extends element('offerDescription', illustrated) {}
export class OfferChip extends element('offerChip', { imageUrl: text, title: text }) {}

export class OfferMenuItem extends element('offerMenuItem', {
  actionStatement: text,
  amount: integer,
  chips: children(OfferChip),
  descriptions: children(OfferDescription),
  imageUrl: text,
  isIncomeOccupationRequired: boolean,
  minimumIncomeAmount: integer,
  offerId: text,
  offerImageUrl: text,
  productDescription: text,
  productTitle: text,
  productType: text,
  steps: children(OfferStep),
  subtitleAmount: text,
  subtitleBanner: optional(text),
}) {
  /** As home knows offers. */
  toDomain(): LoanOfferModel {
    // The id and the offerId are the same value. An item has nothing to give for
    // journeyStartPoint, workflowPath and occupationItems, so these are constants. The product
    // title replaces the banner only where the banner is undefined or null. Nested elements are
    // copied field by field, so the model holds no form elements.
    return {
      id: this.offerId,
      journeyStartPoint: '',
      workflowPath: '',
      amount: this.amount,
      imageUrl: this.imageUrl,
      offerImageUrl: this.offerImageUrl,
      productDescription: this.productDescription,
      productTitle: this.productTitle,
      productType: this.productType,
      chips: this.chips.map(({ title, imageUrl }) => ({ title, imageUrl })),
      descriptions: this.descriptions.map(toBlockItem),
      steps: this.steps.map(toBlockItem),
      subtitleAmount: this.subtitleAmount,
      subtitleBanner: this.subtitleBanner ?? this.productTitle,
      actionStatement: this.actionStatement,
      offerId: this.offerId,
      isIncomeOccupationRequired: this.isIncomeOccupationRequired,
      minimumIncomeAmount: this.minimumIncomeAmount,
      occupationItems: [],
    };
  }
}

const toBlockItem = ({ title, description, imageUrl }: OfferStep | OfferDescription) => ({
  title,
  description,
  imageUrl,
});

/** The customer chooses what to apply for. */
export class OfferMenu extends element(
  'offerMenu',
  { offers: children(OfferMenuItem), selectedOfferId: settable(optional(text)) },
  CompletedElement,
) {}

/** What was offered can't be had any more, and something else is. */
export class FallbackOffer extends element('fallbackOffer', {
  amount: integer,
  reasonType: withDefault(oneOf('ReasonType', ['expired', 'rejected']), 'expired'),
}) {}

/** There is nothing to apply for. */
export class NoOffers extends element('noOffers', { terminate: settable(boolean) }) {}
