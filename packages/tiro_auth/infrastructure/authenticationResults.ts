import type {
  AuthenticationAuthenticateResultResponse,
  AuthenticationIdentifyResultResponse,
  SecondIdentifierTypes,
} from 'identityapi/authentication';
import type { UserSecondIdType } from 'identityapi/common';

/** The second identifiers whose flag is set, in the order in which they are offered. */
export function toSecondIdTypes(flags: SecondIdentifierTypes): readonly UserSecondIdType[] {
  const order: readonly (readonly [UserSecondIdType, boolean | undefined])[] = [
    ['none', flags.none],
    ['idCard', flags.idCard],
    ['pan', flags.pan],
    ['ktp', flags.ktp],
    ['loanAccount', flags.lan],
    ['selfie', flags.selfie],
    ['dateOfBirth', flags.dateOfBirth],
    ['email', flags.email],
  ];
  return order.filter(([, isAllowed]) => isAllowed).map(([type]) => type);
}

/** None while the documents are still being looked at. */
export function toIdentifyBosResult({
  bosResult,
}: AuthenticationIdentifyResultResponse): 'success' | 'failed' | undefined {
  if (bosResult === undefined) return undefined;
  const { newCreated, existingUpdated, existingNotUpdated } = bosResult;
  return newCreated || existingUpdated || existingNotUpdated ? 'success' : 'failed';
}

/** None while the customer is still being looked for. */
export function toAuthenticateBosResult({
  bosResult,
}: AuthenticationAuthenticateResultResponse): 'approved' | 'notApproved' | 'failed' | undefined {
  if (bosResult === undefined) return undefined;
  const { approvedUpdated, approvedNotUpdated, canceled, clientNotFound, failedToFinish, rejected } =
    bosResult;
  if (approvedUpdated || approvedNotUpdated) return 'approved';
  return canceled || clientNotFound || failedToFinish || rejected ? 'notApproved' : 'failed';
}
