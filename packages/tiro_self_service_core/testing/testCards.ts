/*
 * Builds revolving accounts and loans for tests, each a product paired with its contract. A test
 * names just what differs from a contract in good order, and infoOf carries the status part of
 * that into the nested contractInfo.
 */
import { Decimal } from 'decimal.js';
import { ContractInfo, unknownContract } from 'tiro_domain';
import type {
  LoanContractOverviewItem,
  RevolvingContractOverviewDetail,
} from '../overview/ContractOverview.ts';
import type { LoanProduct, RevolvingProduct } from '../products/FinancialCardState.ts';
import { MoneyAmount } from '../products/MoneyAmount.ts';

/** A contract in the words of the rules; whatever is left out is as on a contract in good order. */
export type Situation<C> = Partial<Omit<C, 'contractInfo'>> &
  Partial<Pick<ContractInfo, 'contractStatus' | 'accountStatus' | 'isBlocked' | 'isTerminated'>>;

/**
 * Reads four fields of the situation and ignores the rest. The fallbacks use ??, so an explicit
 * false is kept.
 */
const infoOf = (
  contractType: ContractInfo['contractType'],
  { contractStatus, accountStatus, isBlocked, isTerminated }: Situation<unknown>,
) =>
  ContractInfo({
    ...unknownContract,
    contractType,
    contractNumber: '3402210031',
    currency: 'VND',
    contractStatus: contractStatus ?? 'active',
    accountStatus: accountStatus ?? 'active',
    isBlocked: isBlocked ?? false,
    isTerminated: isTerminated ?? false,
  });

/**
 * Available 300 and spent 700 add up to the limit of 1000, but nothing recomputes them: a test
 * that changes one must change the others itself. contractInfo comes after the spread, so it is
 * always the one built here.
 */
export const testAccount = (
  product: RevolvingProduct,
  situation: Situation<RevolvingContractOverviewDetail> = {},
) => ({
  product,
  contract: {
    accountNumber: '3402210031',
    contractType: product,
    available: new Decimal(300),
    actualSpend: new Decimal(700),
    creditLimit: new Decimal(1000),
    availableShoppingValue: new Decimal(300),
    dueAmount: new Decimal(50),
    ...situation,
    contractInfo: infoOf(product, situation),
  },
});

/**
 * By default 3 of 12 instalments are paid and 50 is due. isOverdue is a field of its own and does
 * not follow from the amounts.
 */
export const testLoan = (product: LoanProduct, situation: Situation<LoanContractOverviewItem> = {}) => ({
  product,
  contract: {
    contractId: '3402210031',
    contractNumber: '3402210031',
    loanType: product,
    dueAmount: MoneyAmount(new Decimal(50), 'VND'),
    paidInstalmentsCount: 3,
    totalInstalmentsCount: 12,
    isOverdue: false,
    ...situation,
    contractInfo: infoOf(product, situation),
  },
});
