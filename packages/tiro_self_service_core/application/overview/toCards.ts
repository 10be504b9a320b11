/*
 * Turns the contracts of the back-end into the list of cards to show. Accounts and loans are first
 * mapped to a common shape, dropping those that cannot become a card, then filtered by feature
 * flags and finally sorted by a fixed ranking. It has no state and leaves its input lists
 * unchanged.
 */
import type { FeatureFlagKey } from 'sarvo_shared_core';
import type { ContractOverviewDetails } from 'tiro_domain';
import type {
  FinancialCardState,
  LoanCardState,
  LoanProduct,
  RevolvingCardState,
  RevolvingProduct,
} from '../../domain/FinancialCardState.ts';

interface Switches {
  readonly flag: FeatureFlagKey;
  /** Needed too while the contract is signed and not active yet. */
  readonly signedFlag?: FeatureFlagKey;
}

/**
 * The Record type demands an entry for each product, so a new one does not compile until its flag
 * is chosen.
 */
const switches: Readonly<Record<LoanProduct | RevolvingProduct, Switches>> = {
  payLater: { flag: 'us_74797_homepage_pay_later' },
  vastro: { flag: 'us_38590_homepage_vastro' },
  bnpl: { flag: 'us_64034_homepage_bnpl' },
  creditCard: { flag: 'us_36888_homepage_credit_card' },
  emi: { flag: 'tiro.user.home.financial.emi', signedFlag: 'us_18838_emi_signed_state' },
  lumar: { flag: 'tiro.user.home.financial.lumar', signedFlag: 'us_16943_lumar_signed_state' },
  cash: { flag: 'tiro.user.home.financial.cashloan', signedFlag: 'us_16050_cashloan_signed_state' },
  mobile: { flag: 'tiro.user.home.financial.posloan', signedFlag: 'us_22677_posloan_signed_state' },
};

/** From the left or the top; the others follow in the back-end's order. */
const first: readonly string[] = ['emi', 'lumar', 'cash', 'mobile'];
/**
 * Without the includes check, indexOf would give -1 and put unranked products first.
 */
const rankOf = ({ product }: FinancialCardState) =>
  first.includes(product) ? first.indexOf(product) : first.length;

/** The products that this app may show, in the order of their cards. */
export function toCards(
  { revolvingContracts, loanContracts }: ContractOverviewDetails,
  isOn: (flag: FeatureFlagKey) => boolean,
): readonly FinancialCardState[] {
  const isShown = ({ product, contract }: FinancialCardState) => {
    const { flag, signedFlag } = switches[product];
    const isSigned = contract.contractInfo.contractStatus === 'signed';
    // A signed emi with its flag on but signedFlag off is hidden, and appears once active. A
    // signed bnpl has no signedFlag, so its own flag decides.
    return isOn(flag) && !(isSigned && signedFlag && !isOn(signedFlag));
  };
  const accounts = revolvingContracts.flatMap((contract): RevolvingCardState[] => {
    const { contractType: product, creditCardData } = contract;
    if (product === 'unknown' || product === 'cash' || product === 'mobile') return [];
    return product === 'creditCard' && !creditCardData ? [] : [{ product, contract }];
  });
  const loans = loanContracts.flatMap((contract): LoanCardState[] =>
    contract.loanType === 'unknown' ? [] : [{ product: contract.loanType, contract }],
  );
  // The sort is stable: accounts creditCard (4) and emi (0) with a cash loan (2) become emi, cash,
  // creditCard, and equal ranks keep accounts before loans.
  return [...accounts, ...loans].filter(isShown).toSorted((one, other) => rankOf(one) - rankOf(other));
}
