import { token } from 'sarvo_core';

/** What the sign-in screens do besides their own, for a link that waits for the customer. */
export interface SignInCallbacks {
  /** Runs after a sign-in in place of going home. */
  onComplete?: (() => Promise<void>) | undefined;
  /** Runs before the sign-in screens close for a guest. */
  onContinueAsGuest?: (() => Promise<void>) | undefined;
}
export const SignInCallbacks = token<SignInCallbacks>('SignInCallbacks');
