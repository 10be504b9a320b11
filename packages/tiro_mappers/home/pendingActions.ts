/*
 * Maps pending actions one by one, deciding type and icon from two reply fields, `type` and
 * `dataLoanPending`. An action whose type the app doesn't know fails its own mapping and is
 * logged, and the rest of the list still arrives.
 */
import { type Logger, type PendingActionModel, pendingActionTypes } from 'sarvo_shared_core';
import type { PendingActionResponse, PendingActionsListResponse } from 'selfcareapi/pendingActions';
import { mapEach } from '../mapping/mapEach.ts';
import { demand, mapper } from '../mapping/mapper.ts';
import { copy, oneOf, required } from '../mapping/rules.ts';

const isScored = ({ type, dataLoanPending }: PendingActionResponse) =>
  type === 'loanPending' && dataLoanPending === 'scoring';

const typeOf = (reply: PendingActionResponse) =>
  isScored(reply) ? 'offerScoring' : oneOf(pendingActionTypes, reply.type);

/**
 * Works on the mapped type, so a loan in 'scoring' is already 'offerScoring' and gets no icon. For
 * 'loanPending', 'selection' or no value gives the icon and 'accountVerification' gives none.
 */
function iconOf(reply: PendingActionResponse): string | undefined {
  const isCashLoan =
    typeOf(reply) === 'loanPending' &&
    reply.dataLoanPending !== 'accountVerification' &&
    reply.dataLoanPending !== 'manualDeduplication';
  return isCashLoan ? 'packages/sarvo_shared/pending_actions/cashloan.svg' : undefined;
}

const pendingAction = mapper<PendingActionResponse, PendingActionModel>({
  id: required,
  type: (reply, field) => demand(typeOf(reply), field),
  dataLoanPending: copy,
  // The mapper's type asks for a rule for each key of the model, even one that stays undefined.
  count: () => undefined,
  icon: iconOf,
  metadata: ({ metadata }) => metadata && withValues(metadata),
});

const withValues = (texts: Readonly<Record<string, string | undefined>>) =>
  Object.fromEntries(
    Object.entries(texts).filter((entry): entry is [string, string] => entry[1] !== undefined),
  );

export const PendingActionListResponseMapper = {
  toDomain: ({ items }: PendingActionsListResponse, logger: Logger): readonly PendingActionModel[] =>
    mapEach(items, pendingAction.toDomain, logger),
};
