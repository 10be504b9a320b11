import { randomBytes, randomUUID } from 'node:crypto';
import { now, type World } from '../World.ts';
import type { Account } from './IdentityState.ts';
import { signJwt, verifyJwt } from './jwt.ts';

export const accessTokenSeconds = 600;
const refreshTokenSeconds = 90 * 86_400;
const accountsPerDevice = 20;

/** The code by which the app learns why it was signed out. */
type EndReason = 'refresh_token_invalid__old_device_used' | 'phone_updated' | 'invalid_grant';

/** One customer on one device, or, without an account, an anonymous session. */
export interface SignIn {
  readonly id: string;
  /** The user id that the app sees. */
  readonly userId: string;
  readonly account?: Account;
  readonly deviceId: string;
  /** What the access tokens say, which lags behind the account until the app asks for an update. */
  claims: object;
  accessToken: string;
  refreshToken: string;
  refreshExpiresAt: number;
  /** Still taken until the newer tokens are seen in use: their reply may have been lost. */
  previousRefreshToken?: string;
  endedBy?: EndReason;
}

const claimsOf = (userId: string, account?: Account) => ({
  sub: userId,
  amr: [account ? 'pwd' : 'anonymous'],
  cuid: account?.cuid,
  phone_number: account?.phoneNumber,
  qzdusername: account?.username,
  // The claim begins with a capital, the user's field doesn't.
  qzdaccesslevel: account?.accessLevel.replace(/^./, (letter) => letter.toUpperCase()),
});

function freshTokens(world: World, sid: string, claims: object) {
  const iat = Math.floor(now(world) / 1000);
  const times = { jti: randomUUID(), iat, exp: iat + accessTokenSeconds };
  return {
    accessToken: signJwt({ ...claims, ...times, sid }, world.identity.signingKey),
    refreshToken: randomBytes(32).toString('base64url'),
    refreshExpiresAt: now(world) + refreshTokenSeconds * 1000,
  };
}

/** A customer is signed in on one device at a time; a change of the phone number ends the others too. */
export function endOtherSignIns(world: World, account: Account, deviceId: string, reason: EndReason): void {
  for (const signIn of world.identity.signIns)
    if (signIn.account === account && signIn.deviceId !== deviceId) signIn.endedBy ??= reason;
}

/** None when the device holds as many accounts as it may. */
export function startSignIn(
  world: World,
  userId: string,
  deviceId: string,
  account?: Account,
): SignIn | undefined {
  const { accounts, signIns } = world.identity;
  if (account && !account.devices.has(deviceId)) {
    if (accounts.filter((it) => it.devices.has(deviceId)).length >= accountsPerDevice) return;
    account.devices.add(deviceId);
  }
  if (account) endOtherSignIns(world, account, deviceId, 'refresh_token_invalid__old_device_used');
  const id = randomUUID();
  const claims = claimsOf(userId, account);
  const signIn: SignIn = { id, userId, account, deviceId, claims, ...freshTokens(world, id, claims) };
  signIns.push(signIn);
  return signIn;
}

export function refreshSignIn(world: World, token: string, updateClaims: boolean): SignIn | EndReason {
  const signIn = world.identity.signIns.find((it) =>
    [it.refreshToken, it.previousRefreshToken].includes(token),
  );
  if (!signIn || signIn.refreshExpiresAt <= now(world)) return 'invalid_grant';
  if (signIn.endedBy) return signIn.endedBy;
  if (updateClaims) signIn.claims = claimsOf(signIn.userId, signIn.account);
  signIn.previousRefreshToken = token;
  return Object.assign(signIn, freshTokens(world, signIn.id, signIn.claims));
}

const tokenIn = (header?: string) => header?.match(/^Bearer (.+)$/)?.[1];

/** Whom an authorization header stands for. */
export function findSignIn(world: World, header?: string): SignIn | undefined {
  const { expiredTokens, signIns, signingKey } = world.identity;
  const token = tokenIn(header);
  if (!token || expiredTokens.has(token)) return;
  const claims = verifyJwt(token, signingKey);
  const signIn = signIns.find((it) => it.id === claims?.sid);
  if (!claims || !signIn || signIn.endedBy || claims.exp * 1000 <= now(world)) return;
  if (token === signIn.accessToken) signIn.previousRefreshToken = undefined;
  return signIn;
}

export function expireAccessToken(world: World, header?: string): void {
  const token = tokenIn(header);
  if (token) world.identity.expiredTokens.add(token);
}
