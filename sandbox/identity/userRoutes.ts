/*
 * Lets a signed-in user read and change their own account: profile, password, second identifier,
 * e-mail address, logout and deletion. The handlers take the sign-in from the context, and those
 * that need an account get it through accountOf. Changes are made directly on the shared account
 * and sign-in objects in the world, so later calls see them at once. Bodies are checked by
 * readBody before anything is changed.
 */
import { Hono } from 'hono';
import { UserSecondIdType } from 'identityapi/common';
import { provesRecipient } from '../codes/oneTimeCodes.ts';
import { malformed, readBody, refusal } from '../replies.ts';
import { flag, oneOf, orNull, text } from '../shapes.ts';
import { accountOf, type SignedInEnv } from './authorise.ts';
import { blockedDetails, changePassword, tryPassword } from './passwords.ts';
import { endOtherSignIns } from './signIns.ts';
import { emailShape } from './signUpRoutes.ts';
import { currentUser } from './tokenReply.ts';

const logoutReasons = [
  'userLogout',
  'signedInOnOtherDevice',
  'tokenExpired',
  'inactivityThresholdExceeded',
  'userDisabling',
  'duplicateAccount',
  'phoneUpdated',
  'guestLoginWhenLoggedIn',
] as const;

export const userRoutes = new Hono<SignedInEnv>()
  .get('/users/current', (c) => c.json(currentUser(c.var.signIn)))
  .get('/users/account-status', (c) => {
    const { mustChangeUsername, mustChangePassword, mustChangeSecondIdentifier } = accountOf(c);
    return c.json({ mustChangeUsername, mustChangePassword, mustChangeSecondIdentifier });
  })
  .post('/tiro/users/biometric', async (c) => {
    accountOf(c).biometric = (await readBody(c, { enabled: flag })).enabled;
    return c.body(null, 204);
  })
  .post('/users/logout', async (c) => {
    // The body is only checked for its shape; neither the reason nor the device is kept.
    await readBody(c, { reason: oneOf(logoutReasons), deviceId: text });
    c.var.signIn.endedBy = 'invalid_grant';
    return c.body(null, 204);
  })
  .delete('/users', (c) => {
    const { signIn, world } = c.var;
    const { account } = signIn;
    // Guests have a session only.
    if (account) {
      const { accounts } = world.identity;
      // The account leaves the list first, so searches of that list no longer find it. The sign-in
      // still holds its own reference, which endOtherSignIns is given.
      accounts.splice(accounts.indexOf(account), 1);
      endOtherSignIns(world, account, signIn.deviceId, 'invalid_grant');
    }
    // Stands outside the branch so that a guest's session ends as well.
    signIn.endedBy = 'invalid_grant';
    return c.body(null, 204);
  })
  .post('/users/change-password', async (c) => {
    const { password } = await readBody(c, { password: text });
    changePassword(c.var.world, accountOf(c), password, 400);
    return c.body(null, 204);
  })
  .post('/v2/users/change-password', async (c) => {
    const { newPassword, currentPassword } = await readBody(c, { newPassword: text, currentPassword: text });
    // The current password goes through the same tryPassword as a sign-in, so the outcome can also
    // be a lock. A wrong password gives 403 with an empty object, a lock 403 with its details.
    const outcome = tryPassword(c.var.world, accountOf(c), currentPassword);
    if (outcome !== 'right') throw refusal(403, outcome === 'wrong' ? {} : blockedDetails(outcome));
    changePassword(c.var.world, accountOf(c), newPassword, 400);
    return c.body(null, 204);
  })
  .get('/users/second-id-types', (c) => {
    accountOf(c);
    return c.json({ types: ['dateOfBirth', 'email'] });
  })
  .put('/users/change-second-id', async (c) => {
    const { type, value } = await readBody(c, { type: oneOf(UserSecondIdType.values), value: orNull(text) });
    const account = accountOf(c);
    if (type === 'email') throw malformed('an e-mail address is proven by a code');
    // The type 'none' stores nothing but still clears the flag below, so the customer is no longer
    // told to change the identifier.
    if (type !== 'none') {
      if (!value) throw refusal(400);
      // Other identifiers are kept and only the one of this type is replaced. A date loses its
      // time: "1990-05-17T00:00:00Z" is stored as "1990-05-17".
      account.secondIds = {
        ...account.secondIds,
        [type]: type === 'dateOfBirth' ? value.slice(0, 10) : value,
      };
    }
    account.mustChangeSecondIdentifier = false;
    return c.body(null, 204);
  })
  .post('/users/change-email', async (c) => {
    const { email, otp, isScraped } = await readBody(c, emailShape);
    const { world } = c.var;
    // An empty address is never taken, so several accounts can be without one. The caller's own
    // account is searched too, so sending its present address again gives 400.
    const isTaken = email !== '' && world.identity.accounts.some((it) => it.email === email);
    if (isTaken || !(isScraped || provesRecipient(world, otp, email))) throw refusal(400);
    const account = accountOf(c);
    account.email = email;
    account.mustChangeSecondIdentifier = false;
    return c.body(null, 204);
  });
