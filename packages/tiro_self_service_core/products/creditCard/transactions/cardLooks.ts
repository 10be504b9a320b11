/*
 * Chooses the text and colour that tell how a purchase is paid: by a plan, by a plan it could
 * still get, or neither. transactionLook decides which case applies and takes the look of an ended
 * plan from planLooks, while isRunning draws the line between plans still being paid and those
 * that are over.
 */
import { chipThemes } from 'sarvo_ui';
import type { StatusLook } from '../../../page/statusLooks.ts';
import type { CreditCardInstallmentPlanStatus, CreditCardTransaction } from '../CreditCardTransaction.ts';
import type { FlexibleFlags } from '../useFlexibleFlags.ts';

const { green, red, grey, blue, orange } = chipThemes;

/** What became of a purchase that is paid in instalments. */
export const planLooks: Readonly<Record<CreditCardInstallmentPlanStatus, StatusLook>> = {
  active: { text: 'active', theme: green },
  cooledOff: { text: 'cooledOff', theme: red },
  transferBackPending: { text: 'transferBackPending', theme: grey },
  transferredBack: { text: 'transferredBack', theme: blue },
  prescribed: { text: 'prescribed', theme: orange },
  paid: { text: 'paid', theme: green },
  cancelled: { text: 'cancelled', theme: red },
  paidOff: { text: 'paidOff', theme: red },
  fullEarlyRepaid: { text: 'fullEarlyRepaid', theme: green },
};

/** Whether there is still something to pay for. */
export const isRunning = (status: CreditCardInstallmentPlanStatus | undefined): boolean =>
  status === 'active' || status === 'prescribed' || status === 'transferBackPending';

/** How what is booked is or could be paid. */
export function transactionLook(
  { installmentPlanId, instalmentPlanDetails, isEligibleForConversion }: CreditCardTransaction,
  { hasFlexible, hasConversion }: FlexibleFlags,
): StatusLook | undefined {
  // Without this flag not even a purchase that has a plan is marked.
  if (!hasFlexible) return undefined;
  if (installmentPlanId) {
    const status = instalmentPlanDetails?.status;
    // A plan whose status is missing is treated like a running one: "paid" gives the look from
    // planLooks, but "prescribed" or no status at all gives activeInstallment in green.
    return status && !isRunning(status) ? planLooks[status] : { text: 'activeInstallment', theme: green };
  }
  return isEligibleForConversion && hasConversion
    ? { text: 'convertToInstallments', theme: blue }
    : undefined;
}
