/*
 * Picks the localized name for a mandate's loan by the loan's type; a mandate without a loan gets
 * the general text 'loan'.
 */
import type { Mandate } from '../../domain/mandate/Mandate.ts';
import type { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';

const names = {
  CASH_LOAN: 'personalLoan',
  CD_LOAN: 'loan',
  EMI_LOAN: 'productPellorCard',
  LUMAR_LOAN: 'productLumarCard',
} as const;

export const loanNameOf = ({ loan }: Mandate, l10n: typeof L10nTiroDirectDebit): string =>
  l10n[loan ? names[loan.type] : 'loan'];
