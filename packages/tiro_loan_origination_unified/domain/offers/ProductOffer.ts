import { boolean, children, element, integer, oneOf, optional, real, settable, text } from 'dynamic_forms';
import { StringValueHolder } from 'sarvo_dynamic_forms/forms';
import { VasProduct } from './VasProduct.ts';

const productDetailTypes = [
  'monthlyInterest',
  'paymentprotectionInsurance',
  'homeContent',
  'criticalIllness',
  'securePackage',
  'equalMonthlyInstallment',
  'convenience',
  'processing',
  'healthAssure',
  'annualInterestRate',
  'financedAmount',
  'disbursedAmount',
  'borrowerProtectionPlan',
  'extraCare',
] as const;
export type ProductDetailType = (typeof productDetailTypes)[number];

export class ProductDetail extends element('productDetail', {
  type: oneOf('ProductDetailType', productDetailTypes),
  value: real,
  valueType: oneOf('ValueType', ['percent', 'amount', 'amountPerMonth']),
}) {}

/** What the lender offers; the customer can change parts of it. Amounts are whole units of the currency. */
export class ProductOfferDetail extends element('', {
  details: children(ProductDetail),
  expiredOffer: boolean,
  /** Tells the back-end that the customer accepts the offer, and does not only change it. */
  isContinue: settable(boolean),
  /** The back-end could not calculate what the customer asked for. */
  processError: settable(oneOf('ProcessError', ['processFailed'])),
  rtdmProductType: oneOf('RtdmProductType', ['cashLoan', 'creditCard', 'virtualCreditCard']),
  vasProducts: children(VasProduct),
}) {}

/** A number of months in which the loan can be paid back. */
export class Terms extends element('terms', { months: integer }) {}

export class ProductOfferDetailCash extends element(
  'productOfferDetailCash',
  {
    amount: settable(integer),
    /** With the service that is offered in place of a declined one. */
    fallbackTotalMontlyInstallment: optional(integer),
    maxAmount: integer,
    minAmount: integer,
    terms: settable(integer),
    termsList: children(Terms),
    totalMontlyInstallment: integer,
    willSendBod1: boolean,
  },
  ProductOfferDetail,
) {}

export class ProductOfferDetailCredit extends element(
  'productOfferDetailCredit',
  {
    deliveryMethods: children(StringValueHolder),
    limit: integer,
    selectedDeliveryMethod: settable(optional(text)),
  },
  ProductOfferDetail,
) {}
