/*
 * Describes the purchase of a voucher as an order of useOrder, with the voucher's id as its
 * subject and the account as its input.
 */
import { useDependency } from 'sarvo_core';
import { useOrder } from 'sarvo_shared/once';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { ProductChangesToken } from 'tiro_domain';
import type { EVoucherProduct } from '../../domain/EVoucher.ts';
import { useVouchers } from '../useVouchers.ts';

/** Buys a voucher with the money of an account, once. */
export function usePurchase(voucher: EVoucherProduct) {
  const vouchers = useVouchers();
  const { done } = useDependency(ProductChangesToken);
  return useOrder({
    kind: 'voucher',
    subject: voucher.id,
    name: (_accountNumber: string) => `${voucher.name}: ${CurrencyFormatter.formatCurrency(voucher.price)}`,
    send: (accountNumber) => vouchers.purchase(voucher, accountNumber),
    onEnd({ is }) {
      // Ends other than a refusal may have taken money, so whoever listens for product changes is
      // told; a refusal changed nothing.
      if (is !== 'refused') done.next();
    },
  });
}
