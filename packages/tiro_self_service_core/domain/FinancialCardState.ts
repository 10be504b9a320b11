/*
 * Pairs each kind of product with the shape of its contract, as a union told apart by `product`.
 * Narrow with isLoan before reading a field that differs between the two.
 */
import type { Decimal } from 'decimal.js';
import type { ContractType, LoanContractOverviewItem, RevolvingContractOverviewDetail } from 'tiro_domain';

export type LoanProduct = 'cash' | 'mobile';
/**
 * Derived by exclusion: a type added to ContractType counts as revolving until LoanProduct names
 * it.
 */
export type RevolvingProduct = Exclude<ContractType, LoanProduct | 'unknown'>;

export interface LoanCardState {
  readonly product: LoanProduct;
  readonly contract: LoanContractOverviewItem;
}

export interface RevolvingCardState {
  readonly product: RevolvingProduct;
  readonly contract: RevolvingContractOverviewDetail;
}

/** One of the customer's products, as its card tells of it. */
export type FinancialCardState = LoanCardState | RevolvingCardState;

export const isLoan = (card: FinancialCardState): card is LoanCardState =>
  card.product === 'cash' || card.product === 'mobile';

/** The others belong to the history. */
export const isActiveCard = ({ contract: { contractInfo } }: FinancialCardState): boolean =>
  contractInfo.contractStatus !== 'finished' && contractInfo.contractStatus !== 'sold';

/**
 * A loan wraps its due amount in an object, a revolving contract holds it directly.
 */
export const dueAmountOf = (card: FinancialCardState): Decimal | undefined =>
  isLoan(card) ? card.contract.dueAmount.value : card.contract.dueAmount;
