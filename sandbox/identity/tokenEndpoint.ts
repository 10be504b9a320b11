/*
 * Answers the form post that opens or renews a sign-in. The handler checks the content type, lets
 * grantFor pick the grant and compare the field names, checks the client's identifier and secret,
 * and only then runs the grant. A grant hands back a SignIn, which tokenReply turns into JSON, or
 * ends the call by throwing. Malformed forms go through mistake, which also sets the header for
 * the request log; refused is for answers that a correct client can meet.
 */
import { Hono } from 'hono';
import { prepareCode, provesRecipient } from '../codes/oneTimeCodes.ts';
import { malformed, refusal } from '../replies.ts';
import type { SandboxEnv } from '../SandboxEnv.ts';
import { settings } from '../settings.ts';
import type { World } from '../World.ts';
import { findAccount, needsCode } from './accounts.ts';
import type { Account } from './IdentityState.ts';
import { findJourney } from './journeys.ts';
import { type Lock, tryPassword } from './passwords.ts';
import { refreshSignIn, type SignIn, startSignIn } from './signIns.ts';
import { tokenReply } from './tokenReply.ts';

type Form = Record<string, string>;

const refused = (error: string, details: object = {}) => refusal(400, { error, ...details });

/**
 * Minutes are rounded up, so that a client showing them never promises too short a wait: 61
 * seconds give 2 minutes.
 */
const lockDetails = (lock: Lock) => ({
  locked_until: lock.until,
  locked_minutes: Math.ceil(lock.seconds / 60),
  locked_seconds: lock.seconds,
  permanent_lock: lock.permanent,
  caused_lock: lock.caused,
});

/**
 * The three password grants differ only in how they find the account. An unknown account gets the
 * same reply as a wrong password. The password is tried before any code, so prepareCode runs only
 * for someone who has given the right one.
 */
function signInByPassword(world: World, form: Form, account?: Account): SignIn {
  const { password = '', device_id = '', otp_code } = form;
  if (!account) throw refused('invalid_grant');
  const outcome = tryPassword(world, account, password);
  if (outcome === 'wrong') throw refused('invalid_grant');
  if (outcome !== 'right') throw refused('invalid_grant', lockDetails(outcome));
  if (otp_code && !provesRecipient(world, otp_code, account.phoneNumber))
    throw refused('otp_verification_fails');
  // Only the plain password grant demands a code; the two with custom_login_id check one if it is
  // sent. The client repeats the call with otp_code, and the password is tried again then.
  if (!otp_code && form.grant_type === 'password' && needsCode(account, device_id))
    throw refused('otp_verification_required', {
      phone_number: account.phoneNumber,
      otp_session_id: prepareCode(world, account.phoneNumber),
    });
  const signIn = startSignIn(world, account.id, device_id, account);
  if (!signIn) throw refused('invalid_grant', { device_limit_reached: true });
  return signIn;
}

interface Grant {
  readonly needs: readonly string[];
  run(world: World, form: Form): SignIn | undefined;
}

const grants: Record<string, Grant> = {
  anonymous: {
    needs: ['session_id', 'device_id'],
    run: (world, { session_id = '', device_id = '' }) => startSignIn(world, session_id, device_id),
  },
  password: {
    needs: ['username', 'password', 'device_id'],
    run: (world, form) => signInByPassword(world, form, findAccount(world, form.username ?? '')),
  },
  password_with_user: {
    needs: ['custom_login_id', 'password', 'device_id'],
    run: (world, form) =>
      signInByPassword(
        world,
        form,
        world.identity.accounts.find((it) => it.id === form.custom_login_id),
      ),
  },
  password_with_id: {
    needs: ['custom_login_id', 'password', 'device_id'],
    run: (world, form) =>
      signInByPassword(world, form, findJourney(world, 'login', form.custom_login_id)?.account),
  },
  refresh_token: {
    needs: ['refresh_token'],
    run(world, form) {
      // A string in place of a sign-in is the error code itself and goes into the reply as it is.
      const outcome = refreshSignIn(world, form.refresh_token ?? '', form.update_claims === 'true');
      if (typeof outcome === 'string') throw refused(outcome);
      return outcome;
    },
  },
};

const optionalFields = ['scope', 'device_id', 'otp_code', 'biometrics'];
const commonFields = ['client_id', 'client_secret', 'grant_type', 'update_claims', 'includeCurrentUser'];

const mistake = (message: string, error = 'invalid_request') =>
  malformed(message, { error, error_description: message });

function grantFor(form: Form): Grant {
  const grant = grants[form.grant_type ?? ''];
  if (!grant) throw mistake('unknown grant type', 'unsupported_grant_type');
  const needed = [...commonFields, ...grant.needs];
  // An empty value counts as missing, because '' is falsy. The first missing name in list order is
  // reported.
  const missing = needed.find((it) => !form[it]);
  if (missing) throw mistake(`${missing} is missing`);
  // Fields of another grant are refused too: a username sent with refresh_token ends here.
  const unknown = Object.keys(form).find((it) => ![...needed, ...optionalFields].includes(it));
  if (unknown) throw mistake(`${unknown} does not belong to this grant`);
  return grant;
}

export const tokenEndpoint = new Hono<SandboxEnv>().post('/connect/token', async (c) => {
  if (!c.req.header('Content-Type')?.startsWith('application/x-www-form-urlencoded'))
    throw mistake('a form is expected');
  // If a field is repeated, its last value counts.
  const form = Object.fromEntries(new URLSearchParams(await c.req.text()));
  const grant = grantFor(form);
  if (form.client_id !== settings.clientId || form.client_secret !== settings.clientSecret)
    throw mistake('unknown client', 'invalid_client');
  const signIn = grant.run(c.var.world, form);
  // signInByPassword throws by itself, but the anonymous grant passes on an undefined from
  // startSignIn, which becomes a refusal here.
  if (!signIn) throw refused('invalid_grant');
  return c.json(tokenReply(signIn, form.scope, form.includeCurrentUser === 'true'));
});
