import type { Decimal } from 'decimal.js';
import type { DateTime } from 'sarvo_shared_core';

/** Takes a fixed amount off one payment. */
export interface RepaymentVoucher {
  readonly code: string;
  readonly title: string;
  readonly imageUrl: string;
  /** An HTML document. */
  readonly description: string;
  /** Smaller payments get no discount. */
  readonly minRepaymentAmount: Decimal;
  readonly discountAmount: Decimal;
  readonly dueDate: DateTime;
  /** Otherwise the customer sees it, but can't choose it. */
  readonly isValid: boolean;
}

/** What is left to pay; nothing where the voucher does not apply. */
export function afterDiscount(
  { minRepaymentAmount, discountAmount }: RepaymentVoucher,
  amount: Decimal | undefined,
): Decimal | undefined {
  return amount?.gte(minRepaymentAmount) ? amount.minus(discountAmount) : undefined;
}
