/*
 * Builds a pair of tokens for a user id, keeps them as a sign-in in the world's list, and turns
 * such a sign-in into the body of a token reply. The access token is a signed set of claims, the
 * refresh token only random bytes. The account is optional throughout: without one, claims and
 * reply describe an anonymous user. The reply is read from the stored sign-in, so that has to be
 * started first.
 */
import { randomBytes, randomUUID } from 'node:crypto';
import { now, type World } from '../World.ts';
import type { Account, SignIn } from './IdentityState.ts';
import { signJwt } from './jwt.ts';

const accessTokenSeconds = 600;

function accessToken(world: World, id: string, account: Account | undefined, expiresAt: number): string {
  const claims = {
    sub: id,
    jti: randomUUID(),
    iat: Math.floor(now(world) / 1000),
    exp: Math.floor(expiresAt / 1000),
    amr: [account ? 'pwd' : 'anonymous'],
    cuid: account?.cuid,
    phone_number: account?.phoneNumber,
    qzdusername: account?.username,
    qzdaccesslevel: account?.accessLevel,
  };
  return signJwt(claims, world.identity.signingKey);
}

const freshTokens = (world: World, id: string, account?: Account) => {
  // Milliseconds here, whole seconds in the claims: at 1,000,500 ms a token is issued at 1000 and
  // expires at 1600.
  const accessExpiresAt = now(world) + accessTokenSeconds * 1000;
  return {
    accessToken: accessToken(world, id, account, accessExpiresAt),
    accessExpiresAt,
    refreshToken: randomBytes(32).toString('base64url'),
  };
};

export function startSignIn(world: World, id: string, deviceId?: string, account?: Account): SignIn {
  const signIn: SignIn = { id, account, deviceId, ...freshTokens(world, id, account) };
  world.identity.signIns.push(signIn);
  return signIn;
}

const identityFields = ({ id, account }: SignIn) =>
  account
    ? {
        id: account.id,
        email: account.email,
        phoneNumber: account.phoneNumber,
        userName: account.username,
        accessLevel: account.accessLevel,
        signOnState: account.cuid ? 'client' : 'registered',
        biometric: account.biometric,
      }
    : { id, signOnState: 'anonymous' };

export const tokenReply = (signIn: SignIn, scope: string | undefined, includeCurrentUser: boolean) => ({
  access_token: signIn.accessToken,
  expires_in: accessTokenSeconds,
  token_type: 'Bearer',
  refresh_token: signIn.refreshToken,
  scope,
  ...(includeCurrentUser ? identityFields(signIn) : {}),
});
