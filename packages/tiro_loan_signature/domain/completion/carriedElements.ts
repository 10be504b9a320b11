/*
 * Declares elements that take part in the form only as data. Their classes still name each field
 * and its type.
 */
import { boolean, dateTime, decimal, element, optional, settable, text } from 'dynamic_forms';

// Nobody draws these. They go back to the back-end as they came.

export class LoanSignatureWithdrawal extends element('loanSignatureWithdrawal', {
  accountHolder: optional(text),
  accountNumber: optional(text),
  annualisedRateOfInterest: optional(decimal),
  bankName: optional(text),
  contractNumber: optional(text),
  currency: optional(text),
  drawdown: optional(decimal),
  isDone: settable(boolean),
  remainingLimit: optional(decimal),
  submissionDate: optional(dateTime),
  transactionFee: optional(decimal),
  transactionId: optional(text),
}) {}

/**
 * `isDone` is not optional, here or in the withdrawal, whereas the check and signing elements
 * allow it to be missing until it is set.
 */
export class LoanSignatureDrawdownRequest extends element('loanSignatureDrawdownRequest', {
  isDone: settable(boolean),
}) {}

export class LoanSignatureClientZone extends element('loanSignatureClientZone', { url: text }) {}
