/*
 * Turns a loan into a fixed list of labelled, formatted facts. Each has an id, and `notedFacts`
 * and `mainFacts` pick from the list by these ids. An id renamed in one place must be renamed in
 * the other, since both are plain strings and the compiler would not notice.
 */
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { formatDay, formatMoney, noValue } from '../../page/formatFact.ts';
import type { LoanDetail } from './LoanDetail.ts';

interface LoanFact {
  readonly id: string;
  readonly label: string;
  readonly value: string;
}

/** Those that a note explains, where there is one. */
export const notedFacts: readonly string[] = ['outstanding', 'total'];
/** Those that the overview shows. */
export const mainFacts: readonly string[] = ['amount', 'number', 'start', 'end'];

/** What the contract of a loan says. */
export function loanFacts(loan: LoanDetail): readonly LoanFact[] {
  const l10n = L10nTiroSelfService;
  // Ties every amount to the currency of this loan, so that no row can be formatted with another.
  const money = (value: LoanDetail['loanAmount']) => formatMoney(value, loan.currency);
  // All ten rows are present whatever the loan lacks: a missing number or term shows `noValue`. A
  // term of 0 would still show as "0", since `??` replaces just null and undefined.
  return [
    {
      id: 'outstanding',
      label: l10n.outstandingRepaymentAmount,
      value: money(loan.outstandingRepaymentAmount),
    },
    { id: 'total', label: l10n.totalRepaymentAmount, value: money(loan.totalRepaymentAmount) },
    { id: 'next', label: l10n.nextPaymentDueAmount, value: money(loan.nextInstallment) },
    { id: 'due', label: l10n.nextPaymentDueDate, value: formatDay(loan.nextPaymentDueDate) },
    { id: 'amount', label: l10n.loanAmount, value: money(loan.loanAmount) },
    { id: 'number', label: l10n.contractNo, value: loan.contractNumber ?? noValue },
    { id: 'monthly', label: l10n.emiAmount, value: money(loan.emiAmount) },
    { id: 'term', label: l10n.termMonths, value: loan.term?.toString() ?? noValue },
    { id: 'start', label: l10n.startDate, value: formatDay(loan.startDate) },
    { id: 'end', label: l10n.endDate, value: formatDay(loan.endDate) },
  ];
}
