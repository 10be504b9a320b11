/*
 * Reads the list of actions that are pending for the customer. An item tells its kind by `type`,
 * and `metadata` holds further texts under free keys.
 */
import { type ApiClient, defineApi, get, listOf, mapOf, model, oneOf, type TypeOf, text } from 'sarvo_api';

const PendingActionTypeDto = oneOf(
  'unknown',
  'uploadDocument',
  'loanApplication',
  'signContract',
  'setupDirectDebit',
  'limitedOffer',
  'userMustChangePassword',
  'offerScoring',
  'loanPending',
  'transactionSignature',
  'cuidPairing',
);

/** What a pending loan waits for. */
const DataLoanPendingDto = oneOf('scoring', 'selection', 'accountVerification', 'manualDeduplication');

/**
 * `dataLoanPending` belongs to the type `loanPending`. In the test's fixture the `cuidPairing`
 * item has neither it nor `metadata`, so readers must cope without both.
 */
export const PendingActionResponse = model({
  id: text,
  type: PendingActionTypeDto,
  dataLoanPending: DataLoanPendingDto,
  metadata: mapOf(text),
});
export type PendingActionResponse = TypeOf<typeof PendingActionResponse>;

export const PendingActionsListResponse = model({
  items: listOf(PendingActionResponse),
});
export type PendingActionsListResponse = TypeOf<typeof PendingActionsListResponse>;

export const PendingActionsApi = defineApi('PendingActionsApi', 'tiro_api_zud', {
  pendingActionsGet: get('/pending-actions', { reply: PendingActionsListResponse }),
});
export type PendingActionsApi = ApiClient<typeof PendingActionsApi>;
