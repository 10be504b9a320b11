/*
 * Turns the back-end's list into the app's pending actions. `toAction` settles type, icon and
 * metadata of one item, and `mapEach` leaves out and logs an item that `having` rejects.
 */
import { having, type Logger, mapEach, type PendingActionModel, pendingActionTypes } from 'sarvo_shared_core';
import type { PendingActionResponse, PendingActionsListResponse } from 'selfcareapi/pendingActions';

/**
 * An unknown type becomes undefined, which makes `having` reject the item.
 */
const typeOf = ({ type, dataLoanPending }: PendingActionResponse) =>
  type === 'loanPending' && dataLoanPending === 'scoring'
    ? 'offerScoring'
    : pendingActionTypes.find((known) => known === type);

/** Loans in the middle of their application have a picture of their own. */
function iconOf(reply: PendingActionResponse): string | undefined {
  // Goes by the resolved type: a loan in 'scoring' is already 'offerScoring' and gets no icon,
  // while one in 'selection' or with no detail does.
  const isCashLoan =
    typeOf(reply) === 'loanPending' &&
    reply.dataLoanPending !== 'accountVerification' &&
    reply.dataLoanPending !== 'manualDeduplication';
  return isCashLoan ? 'packages/sarvo_shared/pending_actions/cashloan.svg' : undefined;
}

/**
 * Drops undefined values, so that a key in the metadata always has a text.
 */
const withValues = (texts: Readonly<Record<string, string | undefined>>) =>
  Object.fromEntries(
    Object.entries(texts).filter((entry): entry is [string, string] => entry[1] !== undefined),
  );

const toAction = (reply: PendingActionResponse): PendingActionModel => ({
  ...having({ ...reply, type: typeOf(reply) }, 'id', 'type'),
  icon: iconOf(reply),
  metadata: reply.metadata && withValues(reply.metadata),
});

/** Without those that this version of the app doesn't know. */
export const toPendingActions = (
  { items }: PendingActionsListResponse,
  logger: Logger,
): readonly PendingActionModel[] => mapEach(items, toAction, logger);
