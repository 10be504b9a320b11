/*
 * Shapes a SignIn into the two JSON forms that clients get: the user alone, and the tokens with or
 * without the user. Both take their user values from currentUser, so a change there reaches both.
 */
import type { Account } from './IdentityState.ts';
import { accessTokenSeconds, type SignIn } from './signIns.ts';

/**
 * An account without a cuid is 'registered'; the cuid makes it a 'client'.
 */
const signOnState = (account?: Account) => {
  if (!account) return 'anonymous';
  return account.cuid ? 'client' : 'registered';
};

/** The user as the app stores it; the token endpoint writes "userName" where this says "username". */
export const currentUser = ({ userId, account }: SignIn) => ({
  id: userId,
  firstName: account?.firstName ?? null,
  middleName: account?.middleName ?? null,
  lastName: account?.lastName ?? null,
  phoneNumber: account?.phoneNumber ?? null,
  email: account?.email ?? null,
  signOnState: signOnState(account),
  accessLevel: account?.accessLevel ?? null,
  username: account?.username ?? null,
  biometric: account?.biometric ?? false,
});

function userFields(signIn: SignIn) {
  const { id, email, phoneNumber, username, accessLevel, signOnState, biometric } = currentUser(signIn);
  return { id, email, phoneNumber, userName: username, accessLevel, signOnState, biometric };
}

/**
 * Spreading false adds nothing, so without withUser only the token fields remain. An undefined
 * scope vanishes when the reply becomes JSON.
 */
export const tokenReply = (signIn: SignIn, scope?: string, withUser = false) => ({
  access_token: signIn.accessToken,
  expires_in: accessTokenSeconds,
  token_type: 'Bearer',
  refresh_token: signIn.refreshToken,
  scope,
  ...(withUser && userFields(signIn)),
});
