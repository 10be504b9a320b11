/*
 * Maps the contracts overview reply to domain lists, either as bare contract infos or as full
 * items with what is due. For full items, `withDue` first attaches a `due` part to the raw
 * contract, and the field rules then read amount, date, overdue flag and eligibility from there.
 * That keeps the choice made by `isPaymentSplit` out of the rules. A missing list counts as empty.
 */
import type {
  ContractsOverviewDetailsResponse,
  LoanContractOverviewDetailDto,
  RevolvingContractOverviewDetailDto,
} from 'selfcareapi/contracts';
import {
  accountNumberOf,
  type ContractInfo,
  type ContractOverviewDetails,
  type LoanContractOverviewItem,
  MoneyAmount,
  type RevolvingContractOverviewDetail,
  unknownContract,
} from 'tiro_domain';
import { mapper } from '../mapping/mapper.ts';
import { copy, inLocalTime, local, nested, or } from '../mapping/rules.ts';
import { type Due, withDue } from '../mapping/withDue.ts';
import { CreditCardDataMapper } from '../products/creditCard.ts';
import { loanContractInfo, revolvingContractInfo } from './contractInfo.ts';

const revolvingContract = mapper<RevolvingContractOverviewDetailDto & Due, RevolvingContractOverviewDetail>({
  accountNumber: or(unknownContract.contractNumber),
  actualSpend: copy,
  available: copy,
  availableMonthlyInstallmentLimit: copy,
  contractInfo: revolvingContractInfo,
  contractType: or('unknown'),
  currency: copy,
  signatureDate: local,
  dueAmount: ({ due }) => due.dueAmount,
  dueDate: ({ due }) => inLocalTime(due.dueDate),
  availableShoppingValue: copy,
  creditLimit: copy,
  cardBlockType: copy,
  isOverdue: ({ due }) => due.isOverdue,
  creditCardData: nested(CreditCardDataMapper),
  repaymentEligible: ({ due }) => due.repaymentEligible,
});

const loanContract = mapper<LoanContractOverviewDetailDto & Due, LoanContractOverviewItem>({
  // Goes through the mapped info, so a loan without a number hands on the number of
  // `unknownContract`, not undefined.
  contractId: (loan) => accountNumberOf(loanContractInfo(loan)),
  contractNumber: or(''),
  contractInfo: loanContractInfo,
  loanType: or('unknown'),
  // A loan's amount due is joined with its own currency here; a revolving contract passes the
  // amount on bare.
  dueAmount: ({ due, currency }) => MoneyAmount(due.dueAmount, currency),
  dueDate: ({ due }) => inLocalTime(due.dueDate),
  loanAmount: copy,
  productName: copy,
  productImageUrl: copy,
  signatureDate: local,
  paidInstalmentsCount: copy,
  totalInstalmentsCount: copy,
  isOverdue: ({ due }) => due.isOverdue,
  commodityDescription: copy,
  repaymentEligible: ({ due }) => due.repaymentEligible,
});

/**
 * What is due when payments are not split. It has no `repaymentEligible`, so that field is then
 * undefined, for loans too.
 */
const ownDue = ({ dueAmount, dueDate, isOverdue }: RevolvingContractOverviewDetailDto) => ({
  dueAmount,
  dueDate,
  isOverdue,
});

export const ContractOverviewDetailsMapper = {
  /** Loans first, each kind in the back-end's order. */
  toContractInfoList: ({
    loanContracts = [],
    revolvingContracts = [],
  }: ContractsOverviewDetailsResponse): readonly ContractInfo[] => [
    ...loanContracts.map(loanContractInfo),
    ...revolvingContracts.map(revolvingContractInfo),
  ],

  // With a split, a contract without `repaymentData` gets an empty `due`: its own `dueAmount` of,
  // say, 500 is not used as a fallback.
  toDomain: (
    { loanContracts = [], revolvingContracts = [] }: ContractsOverviewDetailsResponse,
    isPaymentSplit: boolean,
  ): ContractOverviewDetails => ({
    revolvingContracts: revolvingContracts.map((contract) =>
      revolvingContract.toDomain(withDue(contract, isPaymentSplit, ownDue(contract))),
    ),
    loanContracts: loanContracts.map((loan) =>
      loanContract.toDomain(withDue(loan, isPaymentSplit, ownDue(loan))),
    ),
  }),
};
