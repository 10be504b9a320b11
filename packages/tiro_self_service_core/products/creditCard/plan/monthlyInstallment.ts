import type { Decimal } from 'decimal.js';
import type { InstallmentPlan } from '../../InstallmentPlan.ts';

/** What is paid for a plan each month. */
export const monthlyInstallment = ({
  unpaidInstallments,
  paidInstallments,
}: InstallmentPlan): Decimal | undefined => (unpaidInstallments[0] ?? paidInstallments[0])?.amount;
