/*
 * Supplies what the shared plan screens need to show buy-now-pay-later instalments: names,
 * captions, looks, texts, the detail screen and tracking events. It holds no state; each function
 * works from the instalment it is given.
 */
import { mediumDate } from 'sarvo_shared_core';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay } from '../../../page/formatFact.ts';
import { statusLooks } from '../../../page/statusLooks.ts';
import { dueLook, type PlanRules } from '../../../plans/PlanRules.ts';

/** How instalment plans of buy-now-pay-later accounts are spoken of. */
export const bnplPlanRules: PlanRules = {
  product: 'bnpl',
  // The day is left out, so two instalments due in one month would bear the same name.
  name: ({ dueDate }) => `${dueDate.month}/${dueDate.year}`,
  caption({ status, dueDate, paidDate }) {
    const { paidAt, payBefore } = L10nTiroSelfService;
    return status === 'paid' ? paidAt(formatDay(paidDate)) : payBefore(mediumDate(dueDate));
  },
  // Paid is tested first, so a paid instalment keeps the paid look whatever its due date; dueLook
  // decides for the others.
  look: (installment) => (installment.status === 'paid' ? statusLooks.paid : dueLook(installment)),
  fee: 'fee',
  statuses: { unprescribed: 'unprescribed', prescribed: 'prescribed', paid: 'paid' },
  noneUnpaid: 'bnplYouHaveNoUnpaid',
  nonePaid: 'bnplYouHaveNoPaid',
  detail: SelfServiceScreens.BnplInstallmentScheduleDetailScreen,
  events: {
    schedule: 'bnplTransactionInstallmentScheduleScreenView',
    tap: 'bnplTransactionInstallmentScheduleClick',
  },
};
