import { boolean, children, element, oneOf, optional, settable, text } from 'dynamic_forms';

/** The customer signs on screens of their own. */
export class LoanSignatureSign extends element('loanSignatureSign', {
  applicationCode: text,
  isDone: settable(optional(boolean)),
  loanType: text,
  /** Where the code goes; to the customer's own number where it is left out. */
  otpPhoneNumber: optional(text),
  status: settable(oneOf('SignStatus', ['cancelled', 'success'])),
  transactionId: text,
  type: oneOf('SignatureFlowType', ['standalone', 'transaction']),
}) {}

export class LoanSignatureDocument extends element('loanSignatureDocument', {
  format: text,
  idDocument: text,
  type: optional(text),
}) {}

/** The customer reads the contract and agrees to it within the form. */
export class LoanSignatureSignDocuments extends element('loanSignatureSignDocuments', {
  applicationCode: optional(text),
  consent: settable(optional(boolean)),
  documents: children(LoanSignatureDocument),
  loanType: text,
  otpPhoneNumber: optional(text),
  showConsent: boolean,
  showRbi: optional(boolean),
}) {}

/** The customer types a code, which the back-end checks when the step is submitted. */
export class LoanSignatureSignOtp extends element('loanSignatureSignOtp', {
  otpDebugCode: optional(text),
  /** What was wrong with the last code: "Expired". */
  otpError: optional(text),
  otpPhoneNumber: optional(text),
  otpVerifyCode: settable(optional(text)),
  regenerate: settable(optional(boolean)),
}) {}
