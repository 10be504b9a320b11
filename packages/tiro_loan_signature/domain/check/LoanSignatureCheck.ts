import { boolean, element, optional, settable, text } from 'dynamic_forms';
import { visit } from '../visit/Visit.ts';

/** What has to be in order before the customer can sign. */
export class LoanSignatureCheck extends element('loanSignatureCheck', {
  ...visit,
  applicationCode: text,
  isDone: settable(optional(boolean)),
  /** Where codes go; to the customer's own number where it is left out. */
  otpPhoneNumber: optional(text),
}) {}
