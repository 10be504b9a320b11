import { useL10n } from 'sarvo_l10n';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { useReminder } from '../../../reminders/useReminder.ts';
import type { EmiCardOverviewDetail } from '../EmiAccount.ts';

/** Puts the day of the next instalment into the customer's calendar, and that of each month after it. */
export function usePellorReminder() {
  const { paymentOf, pellorCard } = useL10n(L10nTiroSelfService);
  const addReminder = useReminder();
  return ({ nextDueDate }: EmiCardOverviewDetail) =>
    void addReminder({ title: paymentOf(pellorCard), date: nextDueDate, isMonthly: true, isAllowed: true });
}
