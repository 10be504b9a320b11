import type { PaymentOrder } from '../PaymentOrder.ts';

/** Opens a transfer in the app of the chosen bank, filled in. Nothing without a bank or an account. */
export function bankingAppLink(gateway: string, { bank, virtualAccount }: PaymentOrder): string | undefined {
  const account = virtualAccount?.data?.virtualAccountNumber;
  if (!bank || !account) return undefined;
  return `${gateway}/payment?${new URLSearchParams({ account, bank: bank.shortName, fill: '1' })}`;
}
