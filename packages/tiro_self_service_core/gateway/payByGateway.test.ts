/*
 * Runs payByGateway against a faked back-end, session, app lock and gateway. The helper pay builds
 * all of it anew for each case and returns the result along with what was sent and called. The
 * cases follow the order of the steps: a reply that can't be used must stop before the lock is
 * held open and the gateway called, and once the gateway has been called, the app must lock again
 * however that ends.
 */
import { Decimal } from 'decimal.js';
import { ITokenManager } from 'sarvo_auth';
import { type SarvoCore, ServiceLocator } from 'sarvo_core';
import { testClient } from 'sarvo_http/testing';
import { IAppLock } from 'sarvo_shared';
import { Logger, toBase64Url } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { PaymentsApi } from 'selfcareapi/payments';
import { MarketSettings } from 'tiro_config';
import { expect, test, vi } from 'vitest';
import { payByGateway } from './payByGateway.ts';

/**
 * Holds every field that readOpening insists on, so a case can break one and leave the rest good.
 * The key is in Base64 because the code decodes it before use.
 */
const opening = {
  hashDetails: { vasMobileSdkHash: 'v', paymentMobileSdkHash: 's', paymentHash: 'p' },
  payUDetails: [{ txnId: 'T1', key: btoa('merchant') }],
  redirectUrls: { approvedRedirect: 'https://ok', cancelledRedirect: 'https://no' },
};
/**
 * The name goes beyond ASCII to show that the token is read as UTF-8. There is no e-mail or phone
 * number, so their fallbacks are tested too.
 */
const claims = { name: 'Nguyễn An', qzdaccesslevel: 'Public' };

/**
 * The answer is what the gateway gives back, or what it throws when it is an Error. Without
 * options, everything before the gateway goes well.
 */
async function pay(
  answer: string | Error | undefined,
  {
    reply = opening as object,
    status = 200,
    amount = '1500',
    payload = JSON.stringify(claims),
    mayOpen = true,
  } = {},
) {
  const { client, backEnd } = testClient(() => ({ status, body: reply as never }));
  const di = new ServiceLocator();
  const lockAgain = vi.fn();
  di.registerSingleton(PaymentsApi, PaymentsApi.over(client));
  di.registerSingleton(Logger, recordingLogger());
  di.registerSingleton(IAppLock, { holdOpen: () => lockAgain } as unknown as IAppLock);
  di.registerSingleton(MarketSettings, { contact: { email: 'care@test' } } as MarketSettings);
  // Only the middle part carries the payload; the other two just give the token its three parts.
  const accessToken = `h.${toBase64Url(new TextEncoder().encode(payload))}.s`;
  di.registerSingleton(ITokenManager, {
    getTokens: async () => ({ accessToken }),
  } as unknown as ITokenManager);
  const openPayU = vi.fn(async () => {
    if (answer instanceof Error) throw answer;
    return answer;
  });
  const order = {
    contractIds: ['11', '12'],
    amount: new Decimal(amount),
    currency: 'INR',
    mode: 'upi',
  } as const;
  const end = await payByGateway(
    { core: { di } as SarvoCore, openPayU, mayOpen: async () => mayOpen, mark: 'M1' },
    order,
  );
  // The body of the last request, read with ?. so that a case without one would give undefined
  // instead of throwing.
  return { end, openPayU, lockAgain, sent: backEnd.mock.lastCall?.[0].body };
}

test('the gateway opens with the very amount, for who is signed in, by the way that was chosen', async () => {
  const { end, openPayU, lockAgain, sent } = await pay('Success', { amount: '1500' });
  expect(end._unsafeUnwrap()).toBe('T1');
  expect(sent).toMatchObject({
    value: { contractId: ['11', '12'], method: 'PAYU', channel: 'MOB', value: { currency: 'INR' } },
  });
  // 1500 is whole, so wireAmount writes it with one decimal as "1500.0". The first of the two
  // contracts stands as productInfo, and the e-mail comes from the market's settings, as the
  // claims have none.
  expect(openPayU).toHaveBeenCalledExactlyOnceWith(
    expect.anything(),
    expect.objectContaining({
      amount: '1500.0',
      key: 'merchant',
      productInfo: '11',
      firstName: 'Nguyễn An',
      email: 'care@test',
      phoneNumber: '',
      isProduction: true,
      isUpi: true,
      isNetBanking: false,
    }),
    'M1',
  );
  expect(lockAgain).toHaveBeenCalledOnce();
});

test('a token that can’t be read keeps nobody from paying', async () => {
  // The payload isn't JSON, so payerOf falls back to blanks, and without the access level
  // isProduction is false. 520.25 already has a decimal point and goes out unchanged.
  const { openPayU, sent } = await pay('Success', { payload: 'nothing', amount: '520.25' });
  const call = { amount: '520.25', firstName: '', isProduction: false };
  expect(openPayU).toHaveBeenCalledWith(expect.anything(), expect.objectContaining(call), 'M1');
  // The lender has to expect what the gateway takes.
  expect(JSON.stringify(sent)).toContain('520.25');
});

// The comparison is exact, so "success" in lower case counts as declined. Empty and missing
// answers are unanswered, since the customer may have paid; a throw means that the gateway never
// opened.
test.each([
  ['Failure', 'declined'],
  ['success', 'declined'],
  ['', 'unanswered'],
  [undefined, 'unanswered'],
  [new Error('no SDK'), 'notOpened'],
])('the answer %s means that the payment is %s, and the app locks again', async (answer, failure) => {
  const { end, lockAgain } = await pay(answer);
  expect(end._unsafeUnwrapErr().case).toBe(failure);
  expect(lockAgain).toHaveBeenCalledOnce();
});

// The first three replies arrive but fail in readOpening: no payment leaves txnId and key
// undefined, and "*" isn't Base64. In the last case the reply is good, and only mayOpen stops it.
test.each([
  ['without a payment', { reply: { ...opening, payUDetails: [] } }],
  ['without hashes', { reply: { ...opening, hashDetails: undefined } }],
  ['with a key that is none', { reply: { ...opening, payUDetails: [{ txnId: 'T1', key: '*' }] } }],
  ['that is a failure', { status: 500 }],
  ['that comes after the customer has gone elsewhere', { mayOpen: false }],
])('a reply %s opens no gateway', async (_, options) => {
  const { end, openPayU, lockAgain } = await pay('Success', options);
  expect(end._unsafeUnwrapErr().case).toBe('notOpened');
  expect(openPayU).not.toHaveBeenCalled();
  // The lock is held open only after mayOpen has agreed, so there is nothing to release here.
  expect(lockAgain).not.toHaveBeenCalled();
});
