import { Submission } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { contractNumberOf } from '../domain/contracts/contractNumberOf.ts';
import type { PaymentOrder } from '../domain/PaymentOrder.ts';
import { isAvailable } from '../domain/VirtualAccount.ts';
import { repaymentRepository } from '../infrastructure/repaymentRepository.ts';

/** Asks for the account that the customer can send money to: there is none where no transfer is possible now. */
export function useVirtualAccounts() {
  const { di } = useSarvoCore();
  return useOwnBloc(
    () =>
      new Submission(async ({ contract, amount }: Pick<PaymentOrder, 'contract' | 'amount'>) => {
        const account = await repaymentRepository(di).getVirtualAccount(contractNumberOf(contract), amount);
        return { virtualAccount: account.isOk() && isAvailable(account.value) ? account.value : undefined };
      }),
  );
}
