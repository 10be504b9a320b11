import {
  boolean,
  children,
  element,
  FormElement,
  integer,
  optional,
  settable,
  text,
  withDefault,
} from 'dynamic_forms';

/** What was approved, for the customer to look through before signing. */
export class LoanSignatureProductSummary extends element('loanSignatureProductSummary', {
  applicationNumber: text,
  canContinue: boolean,
  components: children(FormElement),
  /** That what the customer told the lender is true. */
  consent: settable(optional(boolean)),
  /** The bank that funds the loan. */
  lenderName: optional(text),
  loanType: text,
  /** Where the code for signing will be sent. */
  otpTarget: text,
  /** Tells the back-end that all of the summary was on screen. */
  vastroLoaded: settable(optional(boolean)),
  showConsent: withDefault(boolean, true),
  showContractInfo: boolean,
  showImportant: withDefault(boolean, true),
  showRbi: boolean,
  signInDays: withDefault(integer, 7),
}) {}
