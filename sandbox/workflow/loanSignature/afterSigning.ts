/*
 * Opens the account that belongs to a signed card contract, and chooses the blocks for the last
 * screen of the signature. Both start from `loanOf` and come to nothing where there is no loan.
 * `openCardAccount` adds an account whenever it is called for a card, so its caller has to see
 * that this happens once per contract.
 */
import { cardTerms, type Loan } from '../../customers/Contract.ts';
import type { Element } from '../Element.ts';
import type { Flow } from '../Flow.ts';
import { loanOf } from './contract.ts';

/** A card has an account once its contract is signed. */
export function openCardAccount(flow: Flow): void {
  const { customer } = flow;
  const loan = loanOf(flow);
  if (!loan?.card) return;
  // The contract number goes on as the account number, and the loan's amount as the card's limit.
  const { contractNumber: accountNumber, amount: limit } = loan;
  const card = {
    lastDigits: accountNumber.slice(-4),
    status: 'INACTIVE',
    ecommerce: 'OFF',
    delivery: loan.card.isDelivered ? '70' : undefined,
  } as const;
  const terms = { limit, interest: cardTerms.interest, dueIn: 30, signedDaysAgo: 0, purchases: [] };
  // Accounts that the customer already has stay in front; the list may not exist yet.
  customer.accounts = [...(customer.accounts ?? []), { kind: 'creditCard', accountNumber, card, ...terms }];
}

const block = (name: string, properties: Omit<Element, '@name'> = {}): Element => ({
  '@name': `loanSignature${name}`,
  id: `completed${name}`,
  ...properties,
});

/**
 * At most one of the four is true.
 */
const disbursement = ({ paidOutBy }: Loan) =>
  block('Disbursement', {
    bankAccount: paidOutBy === 'bankAccount',
    cardAccount: paidOutBy === 'cardAccount',
    cash: paidOutBy === 'cash',
    eWallet: paidOutBy === 'momo',
  });

const furtherOffers = block('InstantOffers', {
  offers: [{ '@name': 'loanSignatureInstantOffer', type: 'cash_loan', value: 30_000_000 }],
});

/** What the customer can do now. */
export function afterSigning(flow: Flow): readonly Element[] {
  const loan = loanOf(flow);
  if (!loan) return [];
  const nextSteps = block('NextSteps', { activateCard: loan.card !== undefined, tarvelZone: true });
  // Cards leave here first, so the loan's type counts only for loans without one.
  if (loan.card) return [nextSteps];
  if (loan.type === 'mobile') return [nextSteps, block('RepaymentOptions'), furtherOffers];
  // With no way of payment known, the block is left out instead of being shown with four times
  // false.
  return [...(loan.paidOutBy ? [disbursement(loan)] : []), block('RepaymentOptions')];
}
