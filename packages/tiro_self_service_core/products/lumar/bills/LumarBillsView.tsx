/*
 * Shows the monthly bills of a credit line in two groups, those still to be paid and those that
 * were. Paid bills go through a GrowingList with a heading per year, the others are drawn at once.
 * Both use BillRow, which opens to show the paid amount and the instalments. The order within a
 * group is the order in which the bills came in.
 */
import { useL10n } from 'sarvo_l10n';
import {
  chipThemes,
  GrowingList,
  ListDivider,
  ListItemRowExpandable,
  ListTextDivider,
  SectionDivider,
  SectionTitle,
} from 'sarvo_ui';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney, noValue } from '../../../page/formatFact.ts';
import { OpenedFacts } from '../../../page/OpenedFacts.tsx';
import { type StatusLook, statusLooks } from '../../../page/statusLooks.ts';
import { NothingYet } from '../../../statements/NothingYet.tsx';
import type { LumarMonthlyBill, MonthlyBillPaymentState } from '../LumarAccount.ts';

interface LumarBillsProps {
  readonly bills: readonly LumarMonthlyBill[];
}

export function LumarBillsView({ bills }: LumarBillsProps) {
  const l10n = useL10n(L10nTiroSelfService);
  // Without this an empty list would show two group titles with nothing below them.
  if (bills.length === 0) {
    return <NothingYet title={l10n.noBillGeneratedYet} subtitle={l10n.youHaveNoGeneratedMonthlyBills} />;
  }
  // Tested against paid and not against unpaid, so overdue bills and bills without a state land
  // here and none is lost between the groups.
  const scheduled = bills.filter(({ state }) => state !== 'paid');
  const paid = bills.filter(({ state }) => state === 'paid');
  // A year heading appears where a bill's year differs from that of the bill before it. Bills of
  // 2026, 2026 and 2025 get headings above the first and the third. This relies on the bills
  // arriving sorted by date; mixed years would repeat their headings.
  return (
    <>
      <SectionTitle title={l10n.scheduledBills.toUpperCase()} />
      {scheduled.map((bill, index) => (
        <BillRow key={String(index)} bill={bill} />
      ))}
      <SectionDivider />
      <SectionTitle title={l10n.paidBills.toUpperCase()} />
      <GrowingList
        items={paid}
        keyOf={(_, index) => String(index)}
        renderItem={(bill, _index, previous) => (
          <>
            {bill.date?.year !== previous?.date?.year && (
              <ListTextDivider value={String(bill.date?.year ?? '')} />
            )}
            <BillRow bill={bill} />
          </>
        )}
      />
    </>
  );
}

/**
 * A state with no entry here gets no chip, so a new state does not break the row.
 */
const looks: Partial<Record<MonthlyBillPaymentState, StatusLook>> = {
  paid: statusLooks.paid,
  unpaid: { text: 'unpaid', theme: chipThemes.orange },
  overdue: statusLooks.overdue,
};

/** One bill. It opens to show what it is made of. */
function BillRow({ bill }: { readonly bill: LumarMonthlyBill }) {
  const l10n = useL10n(L10nTiroSelfService);
  // Bills without instalments fall back to an empty list: the row keeps its ordinary title and
  // opens to the paid amount alone.
  const { amount, paidAmount, currency, state, date, instalments = [] } = bill;
  const look = state && looks[state];
  // One extraordinary instalment is enough to change the title of the whole bill.
  const hasExtra = instalments.some(({ type }) => type === 'extraOrdinary');
  return (
    <>
      <ListItemRowExpandable
        title={hasExtra ? l10n.additionalExpenses : l10n.monthlyBill}
        subtitle={l10n.payBefore(formatDay(date))}
        value={formatMoney(amount, currency)}
        chipText={look && l10n[look.text]}
        chipTheme={look?.theme}
        expandedContent={
          <OpenedFacts
            facts={[
              { label: l10n.paidAmount, value: formatMoney(paidAmount, currency) },
              ...partsOf(instalments),
            ]}
          />
        }
      />
      <ListDivider />
    </>
  );
}

/** By title, in the order of its letters' codes. */
const partsOf = (instalments: NonNullable<LumarMonthlyBill['instalments']>) =>
  instalments
    .map(({ title = noValue, amount, currency }) => ({ label: title, value: formatMoney(amount, currency) }))
    .sort((a, b) => (a.label < b.label ? -1 : Number(a.label > b.label)));
