/*
 * Offers a cash loan and calculates it from the customer's current choices each time the element
 * is built. Amount, term and services live in fields of loanTerms, whose functions price them here
 * and again for the contract, so both follow the same rules. The step is done once isContinue is
 * set. An offer that has stood for more than a day is marked as expired, and next then names this
 * same step again.
 */
import { NumberToken } from 'sarvo_http/json';
import type { Element } from '../Element.ts';
import { flag, oneOf } from '../Field.ts';
import type { Flow } from '../Flow.ts';
import type { Complaint, Step } from '../Journey.ts';
import {
  addedTo,
  amountOf,
  chosenAmount,
  chosenTerm,
  instalmentOf,
  interest,
  isAdded,
  priceOf,
  servicesFor,
  termOf,
} from './loanTerms.ts';

const isContinue = flag();
const processError = oneOf('ProcessError', ['processFailed']);
const minAmount = 5_000_000;
const months = [6, 12, 18, 24, 36];
const aDay = 24 * 60 * 60;

/**
 * A missing, zero or unreadable maxAmount gives 50,000,000 here, while amountOf falls back to
 * 20,000,000: the form then opens at 20 million and reaches up to 50.
 */
const maxAmountOf = ({ initData }: Flow) => Number(initData.maxAmount) || 50_000_000;

/** The lender wants more time for larger loans. */
const isTooShort = (flow: Flow) => amountOf(flow) > 20_000_000 && termOf(flow) < 12;

const isExpired = ({ secondsInStep }: Flow) => secondsInStep > aDay;

/**
 * The app's names for the services in the detail rows. The keys must match those of the prices in
 * loanTerms, since addedTo supplies them.
 */
const detailTypes = {
  ppi: 'paymentprotectionInsurance',
  ci: 'criticalIllness',
  hoco: 'homeContent',
  norvik: 'borrowerProtectionPlan',
  norviklite: 'healthAssure',
};

const detail = (type: string, value: number, valueType: string): Element => ({
  '@name': 'productDetail',
  type,
  // Else the app reads a whole number, and expects a fraction.
  value: new NumberToken(value.toFixed(2)),
  valueType,
});

/** The customer chooses amount, term and services; each choice comes here to be calculated. */
export const loanOffer: Step = {
  id: 'loanOffer',
  isNeeded: ({ initData }) => initData.productType !== 'VCC',
  element(flow) {
    // Nobody has chosen anything at first.
    flow.set(chosenAmount, amountOf(flow));
    // The amount decides the list: 25,000,000 brings five services, 24,999,999 brings three.
    const services = servicesFor(flow);
    return {
      '@name': 'productOfferDetailCash',
      id: 'loanOffer',
      rtdmProductType: 'cashLoan',
      amount: chosenAmount,
      minAmount,
      maxAmount: maxAmountOf(flow),
      terms: chosenTerm,
      termsList: months.map((it) => ({ '@name': 'terms', months: it })),
      totalMontlyInstallment: instalmentOf(flow),
      fallbackTotalMontlyInstallment: instalmentOf(flow, [...addedTo(flow), 'norviklite']),
      isContinue,
      processError,
      expiredOffer: isExpired(flow),
      details: [
        detail('monthlyInterest', interest, 'percent'),
        ...addedTo(flow).map((it) => detail(detailTypes[it], priceOf(it, flow), 'amountPerMonth')),
        detail('disbursedAmount', amountOf(flow), 'amount'),
      ],
      vasProducts: services.map((type) => ({
        '@name': 'vasProduct',
        id: type,
        type,
        amount: priceOf(type, flow),
        isSelected: isAdded[type],
        isVisible: type !== 'norviklite' || flow.get(isAdded.norviklite) === true,
        fallbackVasId: type === 'norvik' ? 'norviklite' : null,
      })),
    };
  },
  errors: (flow) => (isTooShort(flow) ? ['noOffers'] : []),
  check(flow): readonly Complaint[] {
    const amount = amountOf(flow);
    if (amount < minAmount || amount > maxAmountOf(flow))
      return [[chosenAmount, 'Số tiền này không có trong gói vay', 'This amount is not on offer']];
    // A term outside the list is refused at once, but a short term for a large loan only together
    // with isContinue: 24,000,000 over 6 months merely yields noOffers from errors until the
    // customer wants to go on. Exactly 20,000,000 may run for 6 months.
    if (!months.includes(termOf(flow)) || (flow.get(isContinue) && isTooShort(flow)))
      return [[chosenTerm, 'Thời hạn này không có trong gói vay', 'This term is not on offer']];
    return [];
  },
  isDone: ({ get }) => get(isContinue) === true,
  next: (flow) => (isExpired(flow) ? loanOffer : undefined),
};
