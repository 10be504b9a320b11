import { element, integer, oneOf, optional, settable, text } from 'dynamic_forms';

/** The customer confirms with a code that is sent to their phone. */
export class OtpFlow extends element('otpFlow', {
  maxLength: optional(integer),
  minLength: optional(integer),
  otpFlowRequestType: oneOf('OtpFlowRequestType', ['loanSignature', 'loanScoring', 'lumarWithdrawal']),
  otpFlowValidationToken: settable(optional(text)),
}) {}
