/*
 * Fixes the vocabulary of pending actions and the ways that loading them can fail. The type names
 * stand in a constant array and `PendingActionType` is derived from it, so a name added to the
 * array widens the type too.
 */
import { type CaseOf, union } from 'sarvo_bloc';

/** What the customer still has to do, as the home screen lists it. */
export const pendingActionTypes = [
  'takeSelfie',
  'uploadDocument',
  'loanApplication',
  'signContract',
  'transactionSignature',
  'setupDirectDebit',
  'limitedOffer',
  'zavoPriceChangeRequired',
  'zavoFinancingNotAvailableAnymore',
  'userMustChangePassword',
  'offerScoring',
  'loanPending',
  'cuidPairing',
] as const;
export type PendingActionType = (typeof pendingActionTypes)[number];

/** What a pending loan waits for. */
const dataLoanPendings = ['scoring', 'selection', 'accountVerification', 'manualDeduplication'] as const;
type DataLoanPending = (typeof dataLoanPendings)[number];

/**
 * Neither case carries data, so a reader can only tell them apart by the case itself.
 */
export const PendingActionsFailure = union('PendingActionsFailure', {
  unexpected: () => ({}),
  unauthorized: () => ({}),
});
export type PendingActionsFailure = CaseOf<typeof PendingActionsFailure>;

export interface PendingActionModel {
  readonly id: string;
  readonly type: PendingActionType;
  /**
   * Takes one of the four names above; undefined is allowed whatever `type` says, so a reader has
   * to handle its absence.
   */
  readonly dataLoanPending?: DataLoanPending | undefined;
  readonly count?: number | undefined;
  readonly icon?: string | undefined;
  readonly metadata?: Readonly<Record<string, string>> | undefined;
}
