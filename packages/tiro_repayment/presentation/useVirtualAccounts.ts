import { Submission } from 'sarvo_bloc';
import { useDependency, useOwnBloc } from 'sarvo_core';
import { contractNumberOf } from '../domain/contracts/contractNumberOf.ts';
import type { PaymentOrder } from '../domain/PaymentOrder.ts';
import { isAvailable } from '../domain/VirtualAccount.ts';
import { RepaymentRepositoryToken } from '../infrastructure/RepaymentRepository.ts';

/** Asks for the account that the customer can send money to: there is none where no transfer is possible now. */
export function useVirtualAccounts() {
  const repository = useDependency(RepaymentRepositoryToken);
  return useOwnBloc(
    () =>
      new Submission(async ({ contract, amount }: Pick<PaymentOrder, 'contract' | 'amount'>) => {
        const account = await repository.getVirtualAccount(contractNumberOf(contract), amount);
        return { virtualAccount: account.isOk() && isAvailable(account.value) ? account.value : undefined };
      }),
  );
}
