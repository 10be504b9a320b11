/*
 * Turns the codes of an instalment and its parts into texts for the customer. Texts are read from
 * `L10nTiroSelfService` at each call, not kept in the table, which holds only their keys.
 */
import type { LoanInstallmentDetail, LoanInstallmentItem, LoanInstallmentItemTypeCode } from 'tiro_domain';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import type { TextKey } from '../../cards/CardLook.ts';
import { noValue } from '../formatFact.ts';

const parts: Readonly<Record<LoanInstallmentItemTypeCode, TextKey | undefined>> = {
  f: 'loanInstallmentItemTypeCodeF',
  i: 'loanInstallmentItemTypeCodeI',
  p: 'loanInstallmentItemTypeCodeP',
  s: 'loanInstallmentItemTypeCodeS',
  o: 'loanInstallmentItemTypeCodeO',
  fT: 'loanInstallmentItemTypeCodeFt',
  iT: 'loanInstallmentItemTypeCodeIt',
  sT: 'loanInstallmentItemTypeCodeSt',
  sAI: 'loanInstallmentItemTypeCodeSai',
  iF: 'loanInstallmentItemTypeCodeIf',
  pP: 'loanInstallmentItemTypeCodePp',
  gP: undefined,
};

/** What a part of an instalment is: its interest, a fee. */
export function partLabel({ label, typeCode }: LoanInstallmentItem): string {
  const key = typeCode && parts[typeCode];
  // The part's own label comes first, even an empty one, as `??` gives way only to null and
  // undefined. Without a label, `iT` reads `loanInstallmentItemTypeCodeIt`, and a missing code
  // ends in `noValue`.
  return label ?? (key ? L10nTiroSelfService[key] : noValue);
}

/** Names an instalment by its kind. */
export const installmentKind = ({ type }: LoanInstallmentDetail): string =>
  type === 'extraOrdinary'
    ? L10nTiroSelfService.extraordinaryInstalment
    : L10nTiroSelfService.monthlyInstalment;
