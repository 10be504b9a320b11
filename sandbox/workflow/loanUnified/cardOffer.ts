import { flag, oneOf, text } from '../Field.ts';
import type { Step } from '../Journey.ts';
import { amountOf } from './loanTerms.ts';

const isContinue = flag();
const processError = oneOf('ProcessError', ['processFailed']);
const selectedDeliveryMethod = text('home');
const isProtected = flag();

/** The limit is what it is; the customer chooses how the card comes to them. */
export const cardOffer: Step = {
  id: 'cardOffer',
  isNeeded: ({ initData }) => initData.productType === 'VCC',
  element: (flow) => ({
    '@name': 'productOfferDetailCredit',
    id: 'cardOffer',
    rtdmProductType: 'creditCard',
    limit: amountOf(flow),
    deliveryMethods: ['home', 'pos'].map((value) => ({
      '@name': 'stringValueHolder',
      id: `delivery_${value}`,
      value: text(value),
    })),
    selectedDeliveryMethod,
    isContinue,
    processError,
    vasProducts: [
      { '@name': 'vasProduct', id: 'ppicc', type: 'ppicc', amount: 49_000, isSelected: isProtected },
    ],
  }),
  isDone: ({ get }) => get(isContinue) === true,
};
