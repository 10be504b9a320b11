import type { Loan } from '../../customers/Contract.ts';
import { flag, oneOf, text } from '../Field.ts';
import type { Flow } from '../Flow.ts';
import type { Step } from '../Journey.ts';
import { amountOf } from './loanTerms.ts';

const isContinue = flag();
const processError = oneOf('ProcessError', ['processFailed']);
const selectedDeliveryMethod = text('home');
const isProtected = flag();
const securePackage = 49_000;

const isNeeded = ({ initData }: Flow) => initData.productType === 'VCC';

/** What the customer chose for the card, if they apply for one. */
export const cardOf = (flow: Flow): Loan['card'] =>
  isNeeded(flow)
    ? {
        isDelivered: flow.get(selectedDeliveryMethod) === 'home',
        ...(flow.get(isProtected) && { securePackage }),
      }
    : undefined;

/** The limit is what it is; the customer chooses how the card comes to them. */
export const cardOffer: Step = {
  id: 'cardOffer',
  isNeeded,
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
      { '@name': 'vasProduct', id: 'ppicc', type: 'ppicc', amount: securePackage, isSelected: isProtected },
    ],
  }),
  isDone: ({ get }) => get(isContinue) === true,
};
