import { type CaseOf, union } from 'sarvo_bloc';
import type { AuthFailure } from './AuthFailure.ts';
import type { SetPasswordFailure } from './SetPasswordFailure.ts';

const withError = (error?: string) => ({ error });

export const SignUpFailure = union('SignUpFailure', {
  invalid: withError,
  /** The second identifier or e-mail address belongs to another account. */
  alreadyUsed: withError,
  sessionNotFound: () => ({}),
  tooManyRequests: withError,
  insiderUserUsedForPublicAccount: () => ({}),
  setPasswordFailed: (setPasswordFailure: SetPasswordFailure) => ({ setPasswordFailure }),
  /** The account was created, but its owner is not signed in. */
  loginFailed: (authFailure: AuthFailure) => ({ authFailure }),
  unexpected: () => ({}),
});
export type SignUpFailure = CaseOf<typeof SignUpFailure>;
