/*
 * Turns the back-end's contract reply into the app's own shapes: one flat list of contract infos,
 * or an overview that keeps accounts and loans apart. Both paths build the infos with the same two
 * helpers, so a contract reads alike in either. The overview also asks dueOf what is due, by the
 * rule that isPaymentSplit picks. Fields that the reply leaves out get fallbacks, so a sparse
 * entry stays in the result.
 */
import type {
  ContractsOverviewDetailsResponse,
  LoanContractOverviewDetailDto,
  RevolvingContractOverviewDetailDto,
} from 'selfcareapi/contracts';
import { accountNumberOf, ContractInfo, unknownContract } from 'tiro_domain';
import { dueOf } from '../products/accountReply.ts';
import { MoneyAmount } from '../products/MoneyAmount.ts';
import type {
  ContractOverviewDetails,
  LoanContractOverviewItem,
  RevolvingContractOverviewDetail,
} from './ContractOverview.ts';

/**
 * The spread comes first so that the loan's own fields win. What isn't set after it, such as
 * accountStatus, stays as in unknownContract.
 */
const loanInfo = (loan: LoanContractOverviewDetailDto): ContractInfo =>
  ContractInfo({
    ...unknownContract,
    contractType: loan.loanType ?? 'unknown',
    contractNumber: loan.contractNumber ?? unknownContract.contractNumber,
    contractStatus: loan.contractStatus ?? 'unknown',
    currency: loan.currency ?? '',
  });

/**
 * The account number goes into contractNumber, which lets accountNumberOf serve loans and accounts
 * alike.
 */
const accountInfo = (account: RevolvingContractOverviewDetailDto): ContractInfo =>
  ContractInfo({
    contractType: account.contractType ?? 'unknown',
    contractNumber: account.accountNumber ?? unknownContract.contractNumber,
    contractStatus: account.contractStatus ?? 'unknown',
    accountStatus: account.accountStatus ?? 'unknown',
    currency: account.currency ?? '',
    isBlocked: account.isBlocked ?? false,
    isTerminated: account.isTerminated ?? false,
  });

/** Loans first, each kind in the back-end's order. */
export const toInfoList = ({
  loanContracts = [],
  revolvingContracts = [],
}: ContractsOverviewDetailsResponse): readonly ContractInfo[] => [
  ...loanContracts.map(loanInfo),
  ...revolvingContracts.map(accountInfo),
];

export const toOverview = (
  { loanContracts = [], revolvingContracts = [] }: ContractsOverviewDetailsResponse,
  isPaymentSplit: boolean,
): ContractOverviewDetails => ({
  revolvingContracts: revolvingContracts.map((account) => toAccount(account, isPaymentSplit)),
  loanContracts: loanContracts.map((loan) => toLoan(loan, isPaymentSplit)),
});

function toAccount(
  account: RevolvingContractOverviewDetailDto,
  isPaymentSplit: boolean,
): RevolvingContractOverviewDetail {
  const due = dueOf(account, isPaymentSplit, account);
  // The spread must stay first. With split payments, an account with a dueAmount of 1 and no
  // repayment data gets undefined from dueOf, and that has to replace the 1.
  return {
    ...account,
    accountNumber: account.accountNumber ?? unknownContract.contractNumber,
    contractInfo: accountInfo(account),
    contractType: account.contractType ?? 'unknown',
    dueAmount: due.dueAmount,
    dueDate: due.dueDate,
    isOverdue: due.isOverdue,
    repaymentEligible: due.repaymentEligible,
  };
}

function toLoan(loan: LoanContractOverviewDetailDto, isPaymentSplit: boolean): LoanContractOverviewItem {
  const due = dueOf(loan, isPaymentSplit, loan);
  const contractInfo = loanInfo(loan);
  // A loan without a number gets '-1' as its contractId but an empty contractNumber. The amount is
  // wrapped even when it is undefined, so the currency is kept.
  return {
    ...loan,
    contractId: accountNumberOf(contractInfo),
    contractNumber: loan.contractNumber ?? '',
    contractInfo,
    loanType: loan.loanType ?? 'unknown',
    dueAmount: MoneyAmount(due.dueAmount, loan.currency),
    dueDate: due.dueDate,
    isOverdue: due.isOverdue,
    repaymentEligible: due.repaymentEligible,
  };
}
