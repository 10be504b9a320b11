/*
 * Lists how asking for the user can fail; only `unexpected` carries data, its message.
 */
import { type CaseOf, union } from 'sarvo_bloc';

export const UserFailure = union('UserFailure', {
  /** Nobody is signed in. */
  unauthorized: () => ({}),
  notFound: () => ({}),
  unexpected: (message = '') => ({ message }),
  forbiden: () => ({}),
});
export type UserFailure = CaseOf<typeof UserFailure>;
