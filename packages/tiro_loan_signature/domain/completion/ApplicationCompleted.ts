import { boolean, children, element, FormElement, text } from 'dynamic_forms';

/** The contract is signed. */
export class LoanSignatureApplicationCompleted extends element('loanSignatureApplicationCompleted', {
  canContinue: boolean,
  /** What the customer can do next. */
  components: children(FormElement),
  contractNumber: text,
  loanType: text,
}) {}
