import type { FeatureFlagKey } from 'sarvo_shared_core';
import type {
  FinancialCardState,
  LoanCardState,
  Product,
  RevolvingCardState,
} from '../products/FinancialCardState.ts';
import type { ContractOverviewDetails } from './ContractOverview.ts';

/** Whether and where the cards of a product are shown. */
export interface CardRule {
  /** Shows the product. */
  readonly flag: FeatureFlagKey;
  /** Needed too while the contract is signed and not active yet. */
  readonly signedFlag?: FeatureFlagKey;
  /** Among the cards, from the first. Those without one follow in the back-end's order. */
  readonly place?: number;
}
export type CardRules = Readonly<Record<Product, CardRule>>;

/** The products that this app may show, in the order of their cards. */
export function toCards(
  { revolvingContracts, loanContracts }: ContractOverviewDetails,
  rules: CardRules,
  isOn: (flag: FeatureFlagKey) => boolean,
): readonly FinancialCardState[] {
  const isShown = ({ product, contract }: FinancialCardState) => {
    const { flag, signedFlag } = rules[product];
    const isSigned = contract.contractInfo.contractStatus === 'signed';
    return isOn(flag) && !(isSigned && signedFlag && !isOn(signedFlag));
  };
  const placeOf = ({ product }: FinancialCardState) => rules[product].place ?? Number.MAX_SAFE_INTEGER;
  const accounts = revolvingContracts.flatMap((contract): RevolvingCardState[] => {
    const { contractType: product, creditCardData } = contract;
    if (product === 'unknown' || product === 'cash' || product === 'mobile') return [];
    return product === 'creditCard' && !creditCardData ? [] : [{ product, contract }];
  });
  const loans = loanContracts.flatMap((contract): LoanCardState[] =>
    contract.loanType === 'unknown' ? [] : [{ product: contract.loanType, contract }],
  );
  return [...accounts, ...loans].filter(isShown).toSorted((one, other) => placeOf(one) - placeOf(other));
}
