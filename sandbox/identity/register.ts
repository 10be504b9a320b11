/*
 * Turns a finished journey into an account and a first sign-in, and builds the reply for both. The
 * client's credentials and the password are checked before anything is stored, so a refusal leaves
 * the journey open for another try.
 */
import { randomUUID } from 'node:crypto';
import { malformed } from '../replies.ts';
import { settings } from '../settings.ts';
import { text } from '../shapes.ts';
import type { World } from '../World.ts';
import { type Account, toAccount } from './IdentityState.ts';
import type { Journey } from './journeys.ts';
import { assertNewPassword } from './passwords.ts';
import { startSignIn } from './signIns.ts';
import { tokenReply } from './tokenReply.ts';

export const newPasswordShape = { client_id: text, client_secret: text, device_id: text, password: text };

interface NewPassword {
  client_id: string;
  client_secret: string;
  device_id: string;
  password: string;
}

/** Makes the account that a journey has led to and signs its owner in. */
export function register(world: World, journey: Journey, { password, ...request }: NewPassword) {
  if (request.client_id !== settings.clientId || request.client_secret !== settings.clientSecret)
    throw malformed('unknown client');
  const { phoneNumber } = journey;
  // An account keeps its e-mail address in a field of its own, apart from the other ids.
  const { email, ...secondIds } = journey.secondIds;
  const account: Account = toAccount({
    id: randomUUID(),
    situation: 'registered just now',
    // Nobody has asked for a name yet.
    firstName: '',
    middleName: '',
    lastName: '',
    phoneNumber,
    username: phoneNumber,
    password,
    email,
    accessLevel: 'public',
    secondIds,
  });
  // The account already holds the new password, which would count as a used one, so it is blanked
  // for this check. The date of birth stays in for the comparison.
  assertNewPassword(password, 409, { ...account, password: '' });
  world.identity.accounts.push(account);
  world.identity.journeys.delete(journey.id);
  // There is no sign-in when the device holds too many accounts. The account exists all the same,
  // and the reply carries an error in place of the token.
  const signIn = startSignIn(world, account.id, request.device_id, account);
  return {
    account,
    reply: {
      newUserName: account.username,
      ...(signIn
        ? { token: tokenReply(signIn, undefined, true) }
        : { tokenError: { error: 'invalid_grant', device_limit_reached: true } }),
    },
  };
}
