/*
 * Turns the type, status, number and date of an instalment, and the type codes of its parts, into
 * texts for display. `installmentTitle` falls back on `installmentKind` where a number would not
 * help. The texts are read from `L10nTiroSelfService` at the time of the call, without a hook, so
 * these functions can be used outside components too.
 */
import { mediumDate } from 'sarvo_shared_core';
import type { SelfServiceText } from '../../../cards/CardLook.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { noValue } from '../../../page/formatFact.ts';
import type {
  LoanInstallmentDetail,
  LoanInstallmentItem,
  LoanInstallmentItemTypeCode,
} from '../LoanDetail.ts';

/**
 * The record type demands an entry for every code, so a new code fails to compile until it is
 * listed here. An undefined entry means that the code has no text of its own.
 */
const parts: Readonly<Record<LoanInstallmentItemTypeCode, SelfServiceText | undefined>> = {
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
  // A label that came with the part wins, even an empty one. Without a label, 'fT' gives its text,
  // while 'gP' or no code at all gives `noValue`.
  const key = typeCode && parts[typeCode];
  return label ?? (key ? L10nTiroSelfService[key] : noValue);
}

/** Names an instalment by its kind. */
export const installmentKind = ({ type }: LoanInstallmentDetail): string =>
  type === 'extraOrdinary'
    ? L10nTiroSelfService.extraordinaryInstalment
    : L10nTiroSelfService.monthlyInstalment;

/** Names an instalment among the others. */
export function installmentTitle(shown: LoanInstallmentDetail): string {
  const { installment, waivedInstallment } = L10nTiroSelfService;
  const { type, status, installmentNumber } = shown;
  // Waived is checked before the number: a monthly instalment with number 4 that was waived is
  // named as waived, not as the fourth. An extraordinary one keeps its kind even when waived.
  if (type !== 'extraOrdinary' && status === 'waived') return waivedInstallment;
  if (type === 'extraOrdinary' || installmentNumber === undefined) return installmentKind(shown);
  return installment(installmentNumber);
}

/** When it was or is due. */
export function installmentCaption({ status, date }: LoanInstallmentDetail): string | undefined {
  if (date === undefined) return undefined;
  const { paidOn, wasDueOn, payBefore } = L10nTiroSelfService;
  if (status === 'paid') return paidOn(mediumDate(date));
  return status === 'overdue' ? wasDueOn(mediumDate(date)) : payBefore(mediumDate(date));
}
