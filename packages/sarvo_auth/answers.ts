// How other packages' repositories read what the identity service answers.

export { attempt } from 'sarvo_http';
export {
  toAuthenticateBosResult,
  toIdentifyBosResult,
  toSecondIdTypes,
} from './infrastructure/authentication/authenticationResults.ts';
export {
  authErrorToAuthFailure,
  toAuthErrorResponse,
  toAuthFailure,
} from './infrastructure/failures/authFailures.ts';
export { byStatus, errorBody } from './infrastructure/failures/httpAnswers.ts';
export { brokenRule } from './infrastructure/failures/setPasswordFailures.ts';
export { toVerificationFailure } from './infrastructure/failures/verificationFailures.ts';
