/*
 * Picks the rule that describes a card of this generation. Loans are separated first and share one
 * rule; the revolving products are then told apart by name. `emi` and `lumar` share a rule too,
 * which is why it also receives the product. Callers must cope with undefined, the answer for
 * `payLater`.
 */
import { type FinancialCardState, isLoan } from '../../domain/FinancialCardState.ts';
import type { CardContext } from '../cards/CardLook.ts';
import type { FinancialCardLook } from './FinancialCardLook.ts';
import { describeBnpl } from './rules/describeBnpl.ts';
import { describeCreditCard } from './rules/describeCreditCard.ts';
import { describeIndianAccount } from './rules/describeIndianAccount.ts';
import { describeLoan } from './rules/describeLoan.ts';
import { describeVastro } from './rules/describeVastro.ts';

/** Nothing for products that came after this generation of cards. */
export function describeFinancialCard(
  card: FinancialCardState,
  context: CardContext,
): FinancialCardLook | undefined {
  if (isLoan(card)) return describeLoan(card.contract);
  const { product, contract } = card;
  switch (product) {
    case 'creditCard':
      // Only the credit card and `bnpl` rules get the context with flags and the current time.
      return describeCreditCard(contract, context);
    case 'vastro':
      return describeVastro(contract);
    case 'bnpl':
      return describeBnpl(contract, context);
    case 'emi':
    case 'lumar':
      return describeIndianAccount(contract, product);
    case 'payLater':
      return undefined;
  }
}
