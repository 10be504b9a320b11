import { token } from 'sarvo_core';

/**
 * What the customer has typed on the lock screen, until the app is unlocked: when a dialog opens late,
 * another lock screen takes the place of the first.
 */
export interface LockDraft {
  password: string;
}
export const LockDraft = token<LockDraft>('LockDraft');
