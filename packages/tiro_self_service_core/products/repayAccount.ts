import type { SarvoCore } from 'sarvo_core';
import { accountNumberOf, openRepayment, unknownContract } from 'tiro_domain';
import type { RevolvingContractOverviewDetail } from '../overview/ContractOverview.ts';
import type { RevolvingProduct } from './FinancialCardState.ts';

type Contract = RevolvingContractOverviewDetail;

/** The customer pays for an account, in the way of its product. */
export const repayAccount =
  (pay: (core: SarvoCore, accountNumber: string, contract: Contract) => void) =>
  (core: SarvoCore, contract: Contract): void => {
    const accountNumber = accountNumberOf(contract.contractInfo);
    // Without a number, another account would be paid for.
    if (accountNumber !== unknownContract.contractNumber) pay(core, accountNumber, contract);
  };

/** In the way that most products have. `status` is what the payment is told of the contract. */
export const repayByMethod = (product: RevolvingProduct, status: 'accountStatus' | 'contractStatus') =>
  repayAccount((core, accountNumber, { contractInfo, dueAmount, dueDate }) => {
    const relContract = {
      accountNumber,
      contractType: product,
      contractStatus: contractInfo[status],
      currency: contractInfo.currency,
      minimumDueAmount: dueAmount,
      totalAmountDue: dueAmount,
      dueDate,
    };
    void openRepayment(core, { contractType: 'rel', relContract });
  });
