import { decimal, element, text } from 'dynamic_forms';

export class LoanSignatureFee extends element('loanSignatureFee', {
  amount: decimal,
  /** Names the fee where it has no label. */
  code: text,
  label: text,
}) {}

/** A service that the customer added to the loan. */
export class LoanSignatureVas extends element('loanSignatureVas', { amount: decimal, label: text }) {}
