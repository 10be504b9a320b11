/*
 * Describes the two ways to change how a purchase is paid, as constants of one shape.
 * `usePlanOrder` takes either one and reads from it the kind of order, the title, the purpose of
 * the code and the events to track, so it needs no branch of its own.
 */
import type { OtpRequestType } from 'sarvo_otp';
import type { EventOf } from 'tiro_tracking';
import type { SelfServiceText } from '../../../cards/CardLook.ts';
import type { ProductEvent, termsEvents } from '../../../tracking/productEvents.ts';

/** What the customer's one-time code is for, and what analytics hear. */
export interface PlanChange {
  /**
   * Also decides how `findPlanEnd` looks for the outcome: 'instalments for' searches for a
   * converted purchase, the other kind for a plan transferred back. A third kind would fall into
   * that second branch.
   */
  readonly kind: 'instalments for' | 'cancellation of';
  readonly title: SelfServiceText;
  readonly purpose: OtpRequestType;
  readonly events: {
    readonly view: ProductEvent;
    readonly openTerms: ProductEvent;
    /**
     * Optional, since `cancellation` has no such event.
     */
    readonly closeTerms?: ProductEvent;
    readonly agree: EventOf<typeof termsEvents>;
    readonly confirm: ProductEvent;
    readonly codeView: ProductEvent;
    /**
     * Tracked only once a proof has come back, whereas `codeView` is tracked when the code dialog
     * starts.
     */
    readonly codeEnter: ProductEvent;
  };
}

/** A purchase is to be paid in instalments. */
export const conversion: PlanChange = {
  kind: 'instalments for',
  title: 'convertToInstallments',
  purpose: 'cardInstallmentConvert',
  events: {
    view: 'creditCardTransactionConvertEPPView',
    openTerms: 'creditCardTransactionConvertEPPClickTerms',
    closeTerms: 'creditCardTransactionTCView',
    agree: 'creditCardTransactionConvertEPPCheck',
    confirm: 'creditCardTransactionConvertEPPClick',
    codeView: 'creditCardTransactionConvertOTPView',
    codeEnter: 'creditCardTransactionConvertOTPEnter',
  },
};

/** It is to be paid at once after all. */
export const cancellation: PlanChange = {
  kind: 'cancellation of',
  title: 'cancelInstallmentsPlan',
  purpose: 'transferBackEpp',
  events: {
    view: 'creditCardTransactionCancelEPPView',
    openTerms: 'creditCardTransactionCancelEPPClickTerms',
    agree: 'creditCardTransactionCancelEPPCheck',
    confirm: 'creditCardTransactionCancelEPPClick',
    codeView: 'creditCardTransactionCancelOTPView',
    codeEnter: 'creditCardTransactionCancelOTPEnter',
  },
};
