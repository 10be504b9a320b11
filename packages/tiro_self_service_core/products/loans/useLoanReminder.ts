import { useDependency } from 'sarvo_core';
import type { LoanDetail } from 'tiro_domain';
import { useReminder } from '../../reminders/useReminder.ts';
import { SelfServiceTrackingServiceToken } from '../../tracking/SelfServiceTrackingService.ts';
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
  const tracking = useDependency(SelfServiceTrackingServiceToken);
  return ({ product, contractNumber, loan, title }: LoanReminder): void => {
    void tracking.trackCelDashboardPaymentReminder(contractNumber, product);
    const { recommendedDueDate, nextPaymentDueDate } = loan;
    const isAllowed = nextPaymentDueDate !== undefined;
    void addReminder({ title, date: recommendedDueDate, isMonthly: true, isAllowed });
  };
}
