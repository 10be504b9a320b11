/*
 * Answers what the cards need to know about a product by asking its record, so that the components
 * hold few product-specific cases. Most helpers pass the contract to a function of that record,
 * and some fall back to a general answer when the record has none.
 */
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { type FinancialCardState, isLoan } from '../products/FinancialCardState.ts';
import type { ProductNumber } from '../products/ProductRecord.ts';
import { ask, featuresOf } from '../products/products.ts';
import type { CardContext, CardPart } from './CardLook.ts';
import type { FinancialCardLook } from './first/FinancialCardLook.ts';
import type { ProductCardLook } from './second/ProductCardLook.ts';

export const productTitle = (card: FinancialCardState): string =>
  ask(card, ({ title }, contract) => title(contract));

/** What the customer knows the product by. */
export const productNumber = (card: FinancialCardState): ProductNumber =>
  ask(card, ({ number }, contract) => number?.(contract)) ?? {
    label: isLoan(card) ? L10nTiroSelfService.contractNo : L10nTiroSelfService.accountNo,
    number: card.contract.contractInfo.contractNumber,
  };

/**
 * Products that name no label of their own use 'dueAmount'.
 */
export const dueLabel = (card: FinancialCardState): string =>
  L10nTiroSelfService[featuresOf(card.product).dueLabel ?? 'dueAmount'];

/** How tests and tools find the card and its button. */
export const testKeysOf = (card: FinancialCardState) =>
  ask(card, ({ testKeys }, { contractInfo }) => testKeys(contractInfo.contractNumber));

/**
 * A key set by the product wins; otherwise one is built from product and part, so 'emi' with
 * 'Graph_' gives '__emiGraph_'.
 */
export const partKeyOf = (card: FinancialCardState, part: CardPart): string =>
  testKeysOf(card)[part] ?? `__${card.product}${part}`;

/** Nothing for products that came after this generation of cards. */
export const describeFinancialCard = (
  card: FinancialCardState,
  context: CardContext,
): FinancialCardLook | undefined =>
  ask(card, ({ financialCard }, contract) => financialCard?.(contract, context));

/**
 * Unlike financialCard, productCard is called without a check, so each product record has to
 * supply it.
 */
export const describeProductCard = (card: FinancialCardState, context: CardContext): ProductCardLook =>
  ask(card, ({ productCard }, contract) => productCard(contract, context));
