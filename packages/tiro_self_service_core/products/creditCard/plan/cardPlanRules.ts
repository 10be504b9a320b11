/*
 * Supplies the credit-card wording, screen and tracking events to the shared plan screens, which
 * receive this object as their `rules`. It is plain data plus small functions without hooks, so
 * the texts are read straight from `L10nTiroSelfService`.
 */
import { mediumDate, monthOfYear } from 'sarvo_shared_core';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { dueLook, type PlanRules } from '../../../plans/PlanRules.ts';

/** How instalment plans of credit cards are spoken of. */
export const cardPlanRules: PlanRules = {
  product: 'creditCard',
  name: ({ dueDate }) => monthOfYear(dueDate),
  caption({ status, installmentNumber, dueDate }, installmentsCount) {
    const { installmentOf, payBefore } = L10nTiroSelfService;
    // A payment holiday has neither a place in the count nor a day to pay by, so it gets no
    // caption.
    if (status === 'payhol') return undefined;
    // A paid instalment tells its place, such as 3 of 12; the other statuses tell the due date.
    return status === 'paid'
      ? installmentOf(installmentNumber, installmentsCount)
      : payBefore(mediumDate(dueDate));
  },
  look: dueLook,
  fee: 'monthlyFee',
  statuses: {
    unprescribed: 'unprescribed',
    prescribed: 'prescribed',
    paid: 'paid',
    payhol: 'paymentHoliday',
  },
  noneUnpaid: 'creditCardYouHaveNoUnpaid',
  nonePaid: 'creditCardYouHaveNoPaid',
  detail: SelfServiceScreens.CreditCardInstallmentScheduleDetailScreen,
  events: {
    schedule: 'creditCardTransactionInstallmentScheduleView',
    tap: 'creditCardTransactionInstallmentScheduleClick',
    detail: 'creditCardTransactionInstallmentScheduleDetailsView',
  },
};
