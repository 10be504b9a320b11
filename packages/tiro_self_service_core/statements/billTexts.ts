import { mediumDate, monthOfYear } from 'sarvo_shared_core';
import { chipThemes } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { statusLooks } from '../page/statusLooks.ts';
import type { MonthlyBillPaymentState } from '../products/lumar/LumarAccount.ts';
import type { BillAndStatement } from './Bill.ts';

/** Names a bill by its month. */
export const billLabel = ({ billingPeriod: { periodStart } }: BillAndStatement): string =>
  monthOfYear(periodStart);

/** When a bill was or is to be paid. */
export function billSubLabel({ chip, paidDate, dueDate }: BillAndStatement): string | undefined {
  const { paidAt, payBefore } = L10nTiroSelfService;
  if (chip === 'paid') return paidDate && paidAt(mediumDate(paidDate));
  return dueDate && payBefore(mediumDate(dueDate));
}

/** What is not paid yet is due some day: only a late bill alarms. */
export const billLooks = {
  paid: statusLooks.paid,
  overdue: statusLooks.overdue,
  upcoming: statusLooks.upcoming,
  unpaid: statusLooks.upcoming,
} as const satisfies Record<MonthlyBillPaymentState, unknown>;

/** Where bills are paid month by month, one that is not paid alarms, and a late one can still be mended. */
export const monthlyBillLooks = {
  ...billLooks,
  overdue: { text: 'overdue', theme: chipThemes.orange },
  unpaid: statusLooks.unpaid,
} as const;
