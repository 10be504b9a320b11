import { useSarvoCore } from 'sarvo_core';
import type { LoanProduct } from '../FinancialCardState.ts';
import type { LoanDetail } from './LoanDetail.ts';
import { goodsOf } from './loanTexts.ts';
import { repayLoan } from './repayLoan.ts';

/** The customer pays for a loan from one of its screens. */
export function useLoanPayment(product: LoanProduct, contractNumber: string) {
  const core = useSarvoCore();
  /** `dueDate` is what the payment's own pages name. */
  return (loan: LoanDetail, dueDate: LoanDetail['recommendedDueDate']): void => {
    const isCash = product === 'cash';
    const contract = {
      contractNumber,
      contractType: product,
      loanType: product,
      contractStatus: loan.contractStatus,
      dueDate,
      dueAmount: loan.nextInstallment,
      ...(!isCash && { productImageUrl: loan.productImageUrl, productName: goodsOf(loan) }),
    };
    repayLoan(core, { contract, currency: loan.currency, purpose: isCash ? 'Acl/Xcl loan' : 'PosLoan' });
  };
}
