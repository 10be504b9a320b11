import type { TextKey } from 'sarvo_l10n';
import type { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';

/** By the back-end's name for a kind of loan. */
export const productNames = new Map<string, TextKey<typeof L10nTiroLoanSignature>>([
  ['CashLoan', 'productCashLoan'],
  ['ProductLoan', 'productProductLoan'],
  ['PersonalCard', 'productCreditCard'],
  ['InstantCard', 'productCreditCard'],
  ['VirtualCard', 'productVirtualCard'],
  ['PellorCard', 'productPellorCard'],
  ['LumarCard', 'productLumarCard'],
  ['Vastro', 'productVastro'],
]);
