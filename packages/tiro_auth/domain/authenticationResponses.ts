import type { UserSecondIdType } from 'identityapi/common';

export interface AuthenticationOtpResponse {
  /** What the customer may prove next. None where the password comes next: they are new. */
  readonly allowed2ndIds: readonly UserSecondIdType[] | undefined;
  /** The customer may go on without proving any. */
  readonly canEscape: boolean;
}

export interface AuthenticationIdentifyResultResponse {
  /** None for a customer who has no password yet. */
  readonly loginSessionId: string | undefined;
  /** None while the documents are still being looked at. */
  readonly result: 'success' | 'failed' | undefined;
  /** In seconds: to ask again after. */
  readonly callAgainInterval: number | undefined;
}

export interface AuthenticateAllowedNextSteps {
  readonly retry: boolean;
  readonly escape: boolean;
  readonly identify: boolean;
  readonly helpdesk: boolean;
}

export interface AuthenticationAuthenticateResultResponse {
  /** None for a customer who has no password yet. */
  readonly loginSessionId: string | undefined;
  /** None while the customer is still being looked for. */
  readonly result: 'approved' | 'notApproved' | 'failed' | undefined;
  readonly allowedNextSteps: AuthenticateAllowedNextSteps;
}
