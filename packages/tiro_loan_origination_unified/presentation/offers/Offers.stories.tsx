/*
 * Shows the offer step in Storybook: a cash loan at rest, calculating and confirming, two kinds of
 * card, and the information on each service. The offers are parsed from JSON definitions into form
 * elements, because the component tells cash from credit by class and a plain object would pass
 * for a card. They are built once on loading and shared between stories, while the state is a
 * plain object and the callbacks do nothing.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { JsonFormManager } from 'dynamic_forms';
import { View } from 'react-native';
import { JourneyFrame } from 'tiro_loan_shared/forms';
import { testJourney } from 'tiro_loan_shared/testing';
import type { ProductOfferDetailState } from '../../application/ProductOfferDetailCubit.ts';
import { vasTypes } from '../../domain/offers/VasProduct.ts';
import { journeyElements } from '../../elements.tsx';
import { HealthPackageInformation } from './HealthPackageInformation.tsx';
import { type ProductOffer, ProductOfferDetailComponent } from './ProductOfferDetailComponent.tsx';
import { VasInformation } from './VasInformation.tsx';

const meta = { title: 'Screens/Loan offers', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * Serves as each callback and as the form manager's `w`, so whatever is reported there is dropped.
 */
const act = () => {};
const journey = testJourney();
/**
 * Elements registered with a view hold their class in `Type`, the others are the class itself; the
 * parser is given classes only.
 */
const types = journeyElements.map((it) => ('View' in it ? it.Type : it));

function offerOf(definition: object): ProductOffer {
  const forms = new JsonFormManager({ w: act });
  forms.init(JSON.stringify(definition), types);
  return forms.form as ProductOffer;
}

/**
 * The term 12 is among 6, 12 and 24, so the plan has a selected entry. The selected service brings
 * up the checkbox for the terms.
 */
const cash = offerOf({
  '@name': 'productOfferDetailCash',
  rtdmProductType: 'cashLoan',
  amount: 20_000_000,
  minAmount: 5_000_000,
  maxAmount: 50_000_000,
  terms: 12,
  termsList: [6, 12, 24].map((months) => ({ '@name': 'terms', months })),
  totalMontlyInstallment: 2_106_667,
  details: [{ '@name': 'productDetail', type: 'monthlyInterest', value: '2.2', valueType: 'percent' }],
  vasProducts: [{ '@name': 'vasProduct', id: 'hoco', type: 'hoco', amount: 25_000, isSelected: true }],
});
const virtualCard = offerOf({
  '@name': 'productOfferDetailCredit',
  rtdmProductType: 'virtualCreditCard',
  limit: 15_000_000,
});
/**
 * Names no delivery methods, so that the footer shows its notice instead of a choice.
 */
const card = offerOf({
  '@name': 'productOfferDetailCredit',
  rtdmProductType: 'creditCard',
  limit: 20_000_000,
});

/**
 * Nothing is under way, and the terms of the services are agreed to.
 */
const idle: ProductOfferDetailState = {
  isEditingInput: false,
  isCalculating: false,
  isConfirming: false,
  isAdding: false,
  hasChanged: false,
  vasTerms: true,
  ciQuestionsAnswer: undefined,
  problem: undefined,
};

/**
 * `changes` comes after `idle` and wins: `{ isCalculating: true }` replaces that field and keeps
 * the other seven.
 */
const show = (offer: ProductOffer, changes: Partial<ProductOfferDetailState> = {}): StoryObj => ({
  render: () => (
    <JourneyFrame journey={journey}>
      <ProductOfferDetailComponent
        offer={offer}
        state={{ ...idle, ...changes }}
        isAvailable
        onAmountChanged={act}
        onEditingChanged={act}
        onTermsChanged={act}
        onDeliveryChanged={act}
        onServiceSelected={act}
        onVasTermsChanged={act}
        onCiAnswered={act}
        onConfirm={act}
      />
    </JourneyFrame>
  ),
});

export const CashLoan = show(cash);
export const Calculating = show(cash, { isCalculating: true });
export const Confirming = show(cash, { isConfirming: true });
export const VirtualCard = show(virtualCard);
export const CardWithoutChoice = show(card);

export const Services: StoryObj = {
  parameters: { layout: 'padded' },
  // The health package has a view of its own; without benefits it shows its questions.
  render: () => (
    <View>
      {vasTypes.map((type) =>
        type === 'ha' ? (
          <HealthPackageInformation key={type} benefits={undefined} />
        ) : (
          <VasInformation key={type} type={type} />
        ),
      )}
    </View>
  ),
};
