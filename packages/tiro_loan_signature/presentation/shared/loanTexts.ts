/*
 * Maps the back-end's names for kinds of loan to the keys of their texts. A name that is not
 * listed gives undefined, and an entry may lack the completed text, as Vastro does, so readers
 * have to handle both.
 */
import type { TextKey } from 'sarvo_l10n';
import type { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';

type Key = TextKey<typeof L10nTiroLoanSignature>;

interface LoanTexts {
  readonly name: Key;
  /** What the customer reads once the contract is signed. */
  readonly completed?: Key;
}

/**
 * VirtualCard spreads this first and then sets its name; the other way round, this name would win.
 */
const creditCard = {
  name: 'productCreditCard',
  completed: 'applicationCompleteDescriptionCreditCard',
} as const;

/** By the back-end's name for a kind of loan. */
export const loanTexts = new Map<string, LoanTexts>([
  ['CashLoan', { name: 'productCashLoan', completed: 'applicationCompleteDescriptionCash' }],
  ['ProductLoan', { name: 'productProductLoan', completed: 'applicationCompleteDescriptionPos' }],
  ['PersonalCard', creditCard],
  ['InstantCard', creditCard],
  ['VirtualCard', { ...creditCard, name: 'productVirtualCard' }],
  ['PellorCard', { name: 'productPellorCard', completed: 'applicationCompleteDescriptionEmi' }],
  ['LumarCard', { name: 'productLumarCard', completed: 'applicationCompleteDescriptionLumar' }],
  ['Vastro', { name: 'productVastro' }],
]);
