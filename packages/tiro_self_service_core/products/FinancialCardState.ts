import type { Decimal } from 'decimal.js';
import type { ContractType } from 'tiro_domain';
import type {
  LoanContractOverviewItem,
  RevolvingContractOverviewDetail,
} from '../overview/ContractOverview.ts';

/** Every kind of product that the app knows. */
export type Product = Exclude<ContractType, 'unknown'>;
export type LoanProduct = 'cash' | 'mobile';
export type RevolvingProduct = Exclude<Product, LoanProduct>;

/** What the back-end's overview says of a contract, by the kind of product. */
export type ContractOf<P extends Product> = {
  [K in P]: K extends LoanProduct ? LoanContractOverviewItem : RevolvingContractOverviewDetail;
}[P];

/** One of the customer's products, as its card tells of it. */
export type FinancialCardState<P extends Product = Product> = {
  [K in P]: { readonly product: K; readonly contract: ContractOf<K> };
}[P];
export type LoanCardState = FinancialCardState<LoanProduct>;
export type RevolvingCardState = FinancialCardState<RevolvingProduct>;

export const isLoan = (card: FinancialCardState): card is LoanCardState =>
  card.product === 'cash' || card.product === 'mobile';

/** The others belong to the history. */
export const isActiveCard = ({ contract: { contractInfo } }: FinancialCardState): boolean =>
  contractInfo.contractStatus !== 'finished' && contractInfo.contractStatus !== 'sold';

export const dueAmountOf = (card: FinancialCardState): Decimal | undefined =>
  isLoan(card) ? card.contract.dueAmount.value : card.contract.dueAmount;
