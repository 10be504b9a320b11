import type { Result } from 'neverthrow';
import type { LoanDetail, ResponseFailure } from 'tiro_domain';

export interface ILoanDetailRepository {
  /** With `paymentSplit`, what is due comes from the loan's repayment data. */
  getLoanDetail(contractNumber: string, paymentSplit: boolean): Promise<Result<LoanDetail, ResponseFailure>>;
}
