import { type CaseOf, union } from 'sarvo_bloc';

/** Why the bank does not know the account. */
export type DisbursementErrorType =
  'invalidDisbursementInformation' | 'invalidContractData' | 'connectionFailed' | 'unexpected';

export const BankValidationFailure = union('BankValidationFailure', {
  networkIssue: () => ({}),
  disbursementError: (errorType: DisbursementErrorType) => ({ errorType }),
  unexpected: () => ({}),
});
export type BankValidationFailure = CaseOf<typeof BankValidationFailure>;

/** The bank has no such account or card. */
export const isNotKnown = (failure: BankValidationFailure): boolean =>
  failure.case === 'disbursementError' && failure.errorType === 'invalidDisbursementInformation';

interface BankCustomer {
  readonly bankCode: string;
  /** Of the loan that is paid out. */
  readonly contractCode: string;
}

export interface BankAccountValidateRequest extends BankCustomer {
  readonly accountNumber: string;
}

export interface CardAccountValidateRequest extends BankCustomer {
  readonly cardNumber: string;
}

/** Whom the account belongs to, and how others may call the card. */
export interface ValidatedAccount {
  readonly holderName: string;
  readonly cardIssuerName?: string | undefined;
  readonly cardReferenceNumber?: string | undefined;
  readonly truncatedPan?: string | undefined;
}
