/*
 * Brings the loan and revolving entries of a contracts overview to one shared ContractInfo,
 * filling gaps with fallbacks instead of failing.
 */
import type {
  LoanContractOverviewDetailDto,
  RevolvingContractOverviewDetailDto,
} from 'selfcareapi/contracts';
import { ContractInfo, unknownContract } from 'tiro_domain';

/**
 * The spread comes first so that the loan's own values win; `accountStatus`, `isBlocked` and
 * `isTerminated`, which are not read from a loan, stay as in `unknownContract`.
 */
export const loanContractInfo = (loan: LoanContractOverviewDetailDto): ContractInfo =>
  ContractInfo({
    ...unknownContract,
    contractType: loan.loanType ?? 'unknown',
    contractNumber: loan.contractNumber ?? unknownContract.contractNumber,
    contractStatus: loan.contractStatus ?? 'unknown',
    currency: loan.currency ?? '',
  });

export const revolvingContractInfo = (account: RevolvingContractOverviewDetailDto): ContractInfo =>
  ContractInfo({
    contractType: account.contractType ?? 'unknown',
    contractNumber: account.accountNumber ?? unknownContract.contractNumber,
    contractStatus: account.contractStatus ?? 'unknown',
    accountStatus: account.accountStatus ?? 'unknown',
    currency: account.currency ?? '',
    isBlocked: account.isBlocked ?? false,
    isTerminated: account.isTerminated ?? false,
  });
