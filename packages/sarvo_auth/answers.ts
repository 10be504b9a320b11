// How other packages' repositories read what the identity service answers.

export { toAuthErrorResponse } from './infrastructure/failures/authFailures.ts';
export { brokenRule } from './infrastructure/failures/setPasswordFailures.ts';
