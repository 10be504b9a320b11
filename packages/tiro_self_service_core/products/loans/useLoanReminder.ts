/*
 * Gives a screen a function that records the press and then asks for a monthly calendar reminder.
 * The hooks run while rendering, the returned function on demand.
 */
import { useSarvoCore } from 'sarvo_core';
import { useReminder } from '../../reminders/useReminder.ts';
import { productTracking } from '../../tracking/productTracking.ts';
import type { LoanProduct } from '../FinancialCardState.ts';
import type { LoanDetail } from './LoanDetail.ts';

interface LoanReminder {
  readonly product: LoanProduct;
  readonly contractNumber: string;
  readonly loan: LoanDetail;
  readonly title: string;
}

/** Puts a loan's payments into the customer's calendar. */
export function useLoanReminder() {
  const addReminder = useReminder();
  const { di } = useSarvoCore();
  return ({ product, contractNumber, loan, title }: LoanReminder): void => {
    productTracking(di, product, contractNumber).track('celDashboardPaymentReminder');
    const { recommendedDueDate, nextPaymentDueDate } = loan;
    // The reminder is dated by `recommendedDueDate`, but whether it is allowed depends on
    // `nextPaymentDueDate`. The press is tracked before this, so refused ones count too.
    const isAllowed = nextPaymentDueDate !== undefined;
    void addReminder({ title, date: recommendedDueDate, isMonthly: true, isAllowed });
  };
}
