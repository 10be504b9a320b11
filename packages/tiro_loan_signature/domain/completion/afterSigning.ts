/*
 * Describes what the customer is told once the contract is signed, as form elements that hold data
 * and no behaviour. No field is settable, so nothing here takes an answer from the customer.
 */
import { boolean, children, decimal, element, text } from 'dynamic_forms';

/** How the customer gets the money. */
export class LoanSignatureDisbursement extends element('loanSignatureDisbursement', {
  bankAccount: boolean,
  cardAccount: boolean,
  cash: boolean,
  eWallet: boolean,
}) {}

/**
 * One offer, with its own currency beside the value, so offers in one list may differ in currency.
 */
export class LoanSignatureInstantOffer extends element('loanSignatureInstantOffer', {
  currency: text,
  type: text,
  value: decimal,
}) {}

export class LoanSignatureInstantOffers extends element('loanSignatureInstantOffers', {
  offers: children(LoanSignatureInstantOffer),
}) {}

export class LoanSignatureNextSteps extends element('loanSignatureNextSteps', {
  activateCard: boolean,
  tarvelZone: boolean,
}) {}

/** All ways are shown, whatever the back-end says. */
export class LoanSignatureRepaymentOptions extends element('loanSignatureRepaymentOptions', {
  autoDebit: boolean,
  overTheCounter: boolean,
  payOnline: boolean,
}) {}
