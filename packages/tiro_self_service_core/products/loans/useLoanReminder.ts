import { useSarvoCore } from 'sarvo_core';
import type { LoanDetail } from 'tiro_domain';
import { useReminder } from '../../reminders/useReminder.ts';
import { productTracking } from '../../tracking/productTracking.ts';
import type { LoanProduct } from '../FinancialCardState.ts';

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
    const isAllowed = nextPaymentDueDate !== undefined;
    void addReminder({ title, date: recommendedDueDate, isMonthly: true, isAllowed });
  };
}
