/*
 * Supplies the facts that identify a product on its card: title, number and test keys. Fixed
 * tables answer for most products, typed so that a new product must get an entry or be excluded by
 * name. Loans are handled apart, since a `mobile` loan is titled from its own contract and loan
 * test keys contain the contract number.
 */
import type { FinancialCardState } from '../../domain/FinancialCardState.ts';
import { isLoan } from '../../domain/FinancialCardState.ts';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import type { CardAction, SelfServiceText } from './CardLook.ts';
import { cardNumberText } from './cardTexts.ts';
import { creditCardSituation } from './creditCardSituation.ts';
import { loanLabel } from './loanLabel.ts';

type Product = FinancialCardState['product'];

/**
 * `mobile` is excluded because `productTitle` asks `loanLabel` for its title.
 */
const titles: Readonly<Record<Exclude<Product, 'mobile'>, SelfServiceText>> = {
  cash: 'personalLoan',
  creditCard: 'creditCard',
  vastro: 'vastro',
  bnpl: 'kivoPayLater',
  payLater: 'productPayLater',
  lumar: 'lumarLoanOverview',
  emi: 'pellorCard',
};

export const productTitle = (card: FinancialCardState): string =>
  card.product === 'mobile' ? loanLabel(card.contract) : L10nTiroSelfService[titles[card.product]];

/** What the customer knows the product by: its number, and for a card in use the end of the card's. */
export function productNumber({ product, contract }: FinancialCardState): { label: string; number: string } {
  const { accountNo, creditCardNumber, creditCardNumberMasked } = L10nTiroSelfService;
  const { contractNumber, contractStatus } = contract.contractInfo;
  // A finished credit card is shown like the other products, by its contract number under the
  // account label.
  if (product !== 'creditCard' || contractStatus === 'finished') {
    return { label: accountNo, number: contractNumber };
  }
  // Only a card in use shows its own masked number. In other situations a fixed masked text takes
  // its place under the same label. `creditCardData` may be absent, and `cardNumberText` is then
  // given undefined.
  const isInUse = creditCardSituation(contract) === 'inUse';
  const number = isInUse ? cardNumberText(contract.creditCardData?.maskedCardNumber) : creditCardNumberMasked;
  return { label: creditCardNumber, number };
}

type Keys = Partial<Record<CardAction | 'card', string>>;

/**
 * The strings follow no common pattern or letter case, so they can't be built from the product
 * name. An action without an entry has no key: `bnpl` has none for `contactUs`.
 */
const keys: Readonly<Record<Exclude<Product, 'cash' | 'mobile'>, Keys>> = {
  creditCard: {
    card: '__creditCardOverviewTile__',
    repay: '__creditCardRepayment__',
    contactUs: '__creditCardContactUs__',
    activateCard: '__creditCardActivateCard__',
    unblockCard: '__creditCardUnblock__',
  },
  vastro: {
    card: '__vastroOverviewTile__',
    repay: '__vastroRepayment__',
    contactUs: '__vastroContactUs__',
  },
  bnpl: { card: '__bnplOverviewTile__', repay: '__bnplRepayment__' },
  payLater: { card: '__payLaterOverviewTile__', repay: '__payLaterRepayment__' },
  lumar: {
    card: '__lumarOverviewTile__',
    repay: '__lumarOverviewRepayment__',
    contactUs: '__LumarCardContactUs__',
  },
  emi: {
    card: '__emiOverviewTile__',
    repay: '__EmiCardRepayment__',
    contactUs: '__EmiCardContactUs__',
  },
};

/** How tests and tools find the card and its button. */
export function testKeysOf(card: FinancialCardState): Keys {
  // One key per product is enough here, while loans put the contract number into their button
  // keys. Contract 123 gives `__123CelCardRepayment__`. The key of the card itself has no number,
  // so loans of one kind share it.
  if (!isLoan(card)) return keys[card.product];
  const { contractNumber } = card.contract;
  return {
    card: card.product === 'cash' ? '__cashLoanOverviewTile__' : '__posLoanOverviewTile__',
    repay: `__${contractNumber}CelCardRepayment__`,
    contactUs: `__${contractNumber}CelCardContactUs__`,
  };
}
