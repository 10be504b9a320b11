/*
 * Gives the short names of the kinds of second id, 'none' included, in the language of the texts
 * passed in.
 */
import type { TypedSecondId } from '../../domain/secondId/secondIdRules.ts';
import type { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

/**
 * The Record type makes a missing kind a compile error.
 */
export const secondIdLabels = (
  l10n: typeof L10nTiroAuth,
): Readonly<Record<TypedSecondId | 'none', string>> => ({
  none: l10n.secondIdVerificationNoneOptionLabel,
  dateOfBirth: l10n.secondIdVerificationDobOptionLabel,
  email: l10n.secondIdVerificationEmailOptionLabel,
  pan: l10n.secondIdVerificationPancardOptionLabel,
  loanAccount: l10n.secondIdVerificationLoanaccountnumberOptionLabel,
  idCard: l10n.secondIdentifierIdcardLabel,
  ktp: l10n.secondIdentifierKtpLabel,
});
