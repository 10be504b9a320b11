import { mediumDate, monthName } from 'sarvo_shared_core';
import { argb } from 'sarvo_ui';
import type { MonthlyBillPaymentState } from 'tiro_domain';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import type { BillAndStatement } from './Bill.ts';

/** Names a bill by its month. */
export const billLabel = ({ billingPeriod: { periodStart } }: BillAndStatement): string =>
  `${monthName(periodStart)} ${periodStart.year}`;

/** When a bill was or is to be paid. */
export function billSubLabel({ chip, paidDate, dueDate }: BillAndStatement): string | undefined {
  const { paidAt, payBefore } = L10nTiroSelfService;
  if (chip === 'paid') return paidDate && paidAt(mediumDate(paidDate));
  return dueDate && payBefore(mediumDate(dueDate));
}

const soon = {
  text: 'upcoming',
  theme: { textColor: argb(0xffa94800), backgroundColor: argb(0xfffff3e0) },
} as const;

const red = { textColor: argb(0xffbd0811), backgroundColor: argb(0xfffff2f3) };

/** What is not paid yet is due some day: only a late bill alarms. */
export const billLooks = {
  paid: { text: 'paid', theme: { textColor: argb(0xff14810a), backgroundColor: argb(0xffd1efe3) } },
  overdue: { text: 'overdue', theme: red },
  upcoming: soon,
  unpaid: soon,
} as const satisfies Record<MonthlyBillPaymentState, unknown>;

/** Where bills are paid month by month, one that is not paid alarms, and a late one can still be mended. */
export const monthlyBillLooks = {
  ...billLooks,
  overdue: { text: 'overdue', theme: soon.theme },
  unpaid: { text: 'unpaid', theme: red },
} as const;
