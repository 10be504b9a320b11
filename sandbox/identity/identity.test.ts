/*
 * Drives sign-in, locks, one-time codes, registration and the change of phone number through
 * TestClient, as an app would. Each test starts with a new client and a guest token, then makes a
 * chain of calls in which ids, codes and tokens from one reply feed the next. Time is moved with
 * the sandbox clock instead of waited for. The order of calls within a test matters, because lock
 * counts, code limits and session steps build up.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { customers } from '../customers/customers.ts';
import { TestClient } from '../testing/TestClient.ts';

/**
 * The first customer serves most tests, and some expectations rest on its data: a phone number
 * ending in 0003, an email address, a date of birth and no code asked for on a new device.
 */
const [customer] = customers;
if (!customer) throw new Error('no customers');
const { username, password, phoneNumber } = customer;
const device_id = 'phone-1';

let client: TestClient;
// The tests assume that nothing carries over. Codes used up for the day in one test would
// otherwise make the next test's generate call fail.
beforeEach(async () => {
  client = new TestClient();
  await client.grant('anonymous', { session_id: 'guest', device_id });
});

describe('tokens', () => {
  it.each([
    ['a secret that is not the app’s', 'password', { username, password, device_id, client_secret: 'x' }],
    ['a grant without its fields', 'password', { username, device_id }],
    ['a field of another grant', 'anonymous', { session_id: 'guest', device_id, password }],
    ['an unknown grant', 'magic', {}],
  ])('refuse %s', async (_what, grant, form) => {
    expect((await client.grant(grant, form)).status).toBe(400);
    const log: unknown = (await client.call('GET', '/sandbox/requests')).body;
    // One entry marked malformed is enough; arrayContaining lets the log hold other requests, such
    // as the guest grant.
    expect(log).toEqual(expect.arrayContaining([expect.objectContaining({ malformed: expect.any(String) })]));
  });

  it('are refreshed again when the reply was lost, and not once the new ones are in use', async () => {
    const first = (await client.grant('password', { username, password, device_id })).body;
    // Sends the first refresh token each time, never the one from the latest reply, as an app
    // would that missed the reply.
    const refresh = () => client.grant('refresh_token', { refresh_token: String(first.refresh_token) });
    await refresh();
    expect((await refresh()).status).toBe(200);
    // Using the new access token shows that the reply arrived, and from then on the old refresh
    // token is refused.
    await client.call('GET', '/users/current');
    expect((await refresh()).body).toEqual({ error: 'invalid_grant' });
  });

  it('run out, and are lost to another device', async () => {
    const first = (await client.grant('password', { username, password, device_id })).body;
    await client.call('POST', '/sandbox/clock', { advanceSeconds: 601 });
    expect((await client.call('GET', '/users/current')).status).toBe(401);
    // Signing in on phone-2 ends the session of phone-1, whose refresh token then gets an error of
    // its own, not the plain invalid_grant.
    await client.grant('password', { username, password, device_id: 'phone-2' });
    const late = await client.grant('refresh_token', { refresh_token: String(first.refresh_token) });
    expect(late.body.error).toBe('refresh_token_invalid__old_device_used');
  });
});

it('asks some customers for a code on a new device, once', async () => {
  // Picks the customer by the property under test, so the order of the list does not matter here.
  const careful = customers.find((it) => it.codeOnNewDevice);
  const form = { username: careful?.username ?? '', password: careful?.password ?? '', device_id };
  const { body } = await client.grant('password', form);
  expect(body).toMatchObject({ error: 'otp_verification_required', phone_number: careful?.phoneNumber });
  const otp_code = await client.proveByCode(String(body.otp_session_id), 'loginTiro', 'sessionId');
  // The wrong code is tried first to show that a failure does not spoil the right one, which still
  // works on the next line.
  const wrong = await client.grant('password', { ...form, otp_code: 'x' });
  expect(wrong.body.error).toBe('otp_verification_fails');
  expect((await client.grant('password', { ...form, otp_code })).status).toBe(200);
  // No code is sent this time: the sign-in before has made the device known to the account.
  expect((await client.grant('password', form)).status).toBe(200);
});

describe('wrong passwords', () => {
  const wrong = () => client.grant('password', { username, password: 'x', device_id });
  const wrongTimes = async (times: number) => {
    // Each attempt is awaited before the next, so that the failures are counted one by one.
    for (let i = 0; i < times; i++) await wrong();
  };

  it('lock the account for a while, then for good, until it is unblocked', async () => {
    await wrongTimes(4);
    // Four failures came before, so this fifth one causes the lock of 300 seconds.
    expect((await wrong()).body).toMatchObject({
      caused_lock: true,
      permanent_lock: false,
      locked_seconds: 300,
    });
    // Even the right password is refused during a lock, and caused_lock is false because the lock
    // was already there.
    const locked = await client.grant('password', { username, password, device_id });
    expect(locked.body).toMatchObject({ error: 'invalid_grant', caused_lock: false });
    await client.call('POST', '/sandbox/clock', { advanceSeconds: 301 });
    // Five more failures bring the second lock. After it runs out, four and one more bring the
    // third, which is permanent: 15 wrong passwords in all.
    await wrongTimes(5);
    await client.call('POST', '/sandbox/clock', { advanceSeconds: 301 });
    await wrongTimes(4);
    expect((await wrong()).body).toMatchObject({ caused_lock: true, permanent_lock: true });

    // The clock has moved 602 seconds since the guest token was granted, so the calls below start
    // from a new one.
    await client.grant('anonymous', { session_id: 'guest', device_id });
    const prepared = await client.call('POST', '/tiro/v2/users/prepare-otp', {
      username,
      otpType: 'unblockAccountTiro',
    });
    expect(prepared.body.phoneNumber).toBe('******0003');
    const otpToken = await client.proveByCode(
      String(prepared.body.sessionId),
      'unblockAccountTiro',
      'sessionId',
    );
    const path = '/tiro/v2/users/unblock-account-session';
    const session = await client.call('POST', path, { username, otpToken, deviceId: device_id });
    // The server's date format carries a time of day, so midnight is added to the plain date.
    const answer = { type: 'dateOfBirth', value: `${customer.secondIds.dateOfBirth} 00:00:00.000` };
    await client.call('POST', `${path}/${session.body.sessionId}/second-identifier`, answer);
    // The clock has not moved since the permanent lock, so this success comes from the unblocking
    // and not from time.
    expect((await client.grant('password', { username, password, device_id })).status).toBe(200);
  });
});

describe('one-time codes', () => {
  const generate = () =>
    client.call('POST', '/common/otp/v2/generate', {
      recipient: phoneNumber,
      recipientType: 'phoneNumber',
      otpType: 'loginTiro',
    });

  it('allow three attempts, wait before the next code and end for the day after five', async () => {
    const { sessionId } = (await generate()).body;
    const typeWrong = () =>
      client.call('POST', '/common/otp/v2/validate', { sessionId, code: 'x', secret: null });
    const left = [await typeWrong(), await typeWrong(), await typeWrong()].map(
      (it) => it.body.remainingAttempts,
    );
    // The replies count down from the three attempts, and the third wrong code leaves none.
    expect(left).toEqual([2, 1, 0]);
    const code = await client.lastCode();
    // The code is the right one here, but with no attempts left it earns no validation token.
    const late = await client.call('POST', '/common/otp/v2/validate', { sessionId, code, secret: null });
    expect(late.body.validationToken).toBeUndefined();

    // Asking again at once is answered with a wait of 60 seconds, hence the steps of 61 below.
    expect((await generate()).body.lockedPeriodInSeconds).toBe(60);
    // Four more codes join the first one, which makes five; the call refused for coming too early
    // does not count.
    for (let sent = 1; sent < 5; sent++) {
      await client.call('POST', '/sandbox/clock', { advanceSeconds: 61 });
      expect((await generate()).status).toBe(200);
    }
    await client.call('POST', '/sandbox/clock', { advanceSeconds: 61 });
    const refused = await generate();
    expect(refused.status).toBe(400);
    // The lock lasts until midnight in the local time zone, as getHours reads local time.
    expect(new Date(String(refused.body.lockedUntil)).getHours()).toBe(0);
  });

  it('expire, which shows in a negative period', async () => {
    const { sessionId } = (await generate()).body;
    // One second more than the 300 for which a code lives, so even the right code comes too late.
    await client.call('POST', '/sandbox/clock', { advanceSeconds: 301 });
    const code = await client.lastCode();
    const late = await client.call('POST', '/common/otp/v2/validate', { sessionId, code, secret: null });
    expect(late.body.validPeriodInSeconds).toBeLessThan(0);
  });
});

describe('registration', () => {
  // Proves the phone number by a code and returns the verification reply, whose result tells new
  // customers from known prospects.
  const start = async (phone: string) => {
    const path = '/users/username-verification-session';
    const { body } = await client.call('POST', `${path}?app=tiro`, { username: phone, deviceId: device_id });
    const otp = await client.proveByCode(phone, 'usernameVerificationTiro');
    return (await client.call('POST', `${path}/${body.sessionId}/otp-verification`, { otp })).body;
  };
  const complete = (session: unknown, newPassword: string) =>
    client.call('POST', `/tiro/v5/sign-up/${session}/completeWithPassword`, {
      client_id: 'ofv-fgbm-rfbizx-srb',
      client_secret: 'plume-vorax',
      device_id,
      password: newPassword,
    });

  it('goes from a phone number to a signed-in customer', async () => {
    const { result, signUpSessionId } = await start('0912345678');
    expect(result).toBe('signUp');
    // A sign-up cannot be completed before a second identifier is given, so the same call is
    // refused with 409 here.
    expect((await complete(signUpSessionId, 'Mùa-Xuân-2026')).status).toBe(409);
    const secondId = { type: 'dateOfBirth', value: '2001-02-03 00:00:00.000' };
    await client.call('POST', `/tiro/v5/sign-up/${signUpSessionId}/second-identifier`, secondId);
    // The digits 03022001 are the date of birth given above, written as day, month and year.
    expect((await complete(signUpSessionId, 'Aa!03022001')).body).toEqual({ errors: ['usedDateOfBirth'] });
    expect((await complete(signUpSessionId, 'aaaaaaaa')).body).toEqual({ errors: ['weakPassword'] });
    const { body } = await complete(signUpSessionId, 'Xuan@2026');
    expect(body).toMatchObject({ newUserName: '0912345678', token: { signOnState: 'registered' } });
  });

  it('pairs the contracts of someone whom the contract system knows', async () => {
    // This number and the identity number paired below belong to the first entry of the prospects
    // list.
    const { result, signUpSessionId } = await start('0900000101');
    expect(result).toBe('signUpProspect');
    const { body } = await complete(signUpSessionId, 'Xuan@2026');
    // The token comes inside the sign-up reply, so it is set by hand; the pairing calls then run
    // as the new customer.
    client.token = (body.token as { access_token: string }).access_token;
    const { sessionId } = body.vindarIdentifierPairingSession as { sessionId: string };
    const pair = (value: string) =>
      client.call('POST', `/tiro/v2/vindar-identifier-pairing/session/${sessionId}/pair-second-identifier`, {
        type: 'idNumber',
        value,
      });
    // A wrong number does not end the pairing session, so the right one can follow in it.
    expect((await pair('1')).body.result).toBe('failed');
    expect((await pair('079091000101')).body.result).toBe('successfullyPaired');
    expect((await client.call('GET', '/users/current')).body.signOnState).toBe('client');
  });
});

it('moves an account to a new phone number for its owner only', async () => {
  const older = '/users/change-phone-number-session';
  const { body } = await client.call('POST', `/v2${older}?app=tiro`, {});
  expect(body.result).toBe('login');
  const step = (path: string, it: object) => client.call('POST', `${older}/${path}`, it);
  const newNumber = { phoneNumber: '0912345678' };
  // The session exists, but nobody has signed in within it yet, so a new number is refused with
  // 409.
  expect((await step(`${body.sessionId}/new-phone-number`, newNumber)).status).toBe(409);
  // A username goes into the phoneNumber field on purpose, since customers may type either there.
  await step(`${body.sessionId}/login/phone-number`, { phoneNumber: username, deviceId: device_id });
  const secondId = { type: 'email', value: customer.email };
  expect((await step(`${body.sessionId}/login/second-id-verification`, secondId)).status).toBe(200);
  // A wrong password leaves the session usable, and the right one succeeds next.
  expect((await step(`V2/${body.sessionId}/login/password`, { password: 'x' })).status).toBe(400);
  expect((await step(`V2/${body.sessionId}/login/password`, { password })).status).toBe(204);
  // The account's present number is refused as the new one.
  expect((await step(`${body.sessionId}/new-phone-number`, { phoneNumber })).status).toBe(400);
  await step(`${body.sessionId}/new-phone-number`, newNumber);
  const otp = await client.proveByCode('0912345678', 'changePhoneTiro');
  expect((await step(`${body.sessionId}/new-phone-number/otp-verification`, { otp })).status).toBe(204);
  // Signing in with the new number and the old password shows that the account itself has moved.
  expect((await client.grant('password', { username: '0912345678', password, device_id })).status).toBe(200);
});
