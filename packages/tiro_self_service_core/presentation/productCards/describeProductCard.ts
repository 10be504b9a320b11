/*
 * Chooses the look of a product card by sending it to the rule for its product. The order matters:
 * loans and credit cards go to their own rules before the check for finished contracts, so those
 * rules must deal with that status themselves.
 */
import { type FinancialCardState, isLoan } from '../../domain/FinancialCardState.ts';
import { alert, type CardContext } from '../cards/CardLook.ts';
import type { ProductCardLook } from './ProductCardLook.ts';
import { describeBnpl } from './rules/describeBnpl.ts';
import { describeCreditCard } from './rules/describeCreditCard.ts';
import { describeIndianAccount } from './rules/describeIndianAccount.ts';
import { describeLoan } from './rules/describeLoan.ts';
import { describePayLater } from './rules/describePayLater.ts';
import { describeVastro } from './rules/describeVastro.ts';

export function describeProductCard(card: FinancialCardState, context: CardContext): ProductCardLook {
  if (isLoan(card)) return describeLoan(card);
  const { product, contract } = card;
  if (product === 'creditCard') return describeCreditCard(contract, context);
  // One answer for the remaining products: a success message without a button. The rules below are
  // therefore never called here with a finished contract.
  if (contract.contractInfo.contractStatus === 'finished') {
    return { alert: alert('success', 'loanSuccessfullyClosed') };
  }
  switch (product) {
    case 'vastro':
      return describeVastro(contract);
    case 'bnpl':
      return describeBnpl(contract);
    case 'payLater':
      return describePayLater(contract);
    case 'emi':
    case 'lumar':
      return describeIndianAccount(contract, product);
  }
}
