/*
 * Checks how each provider's hand-over reads the replies of its SDK, with a fake SDK in place of
 * the native module. The tables pair a platform and a reply with the expected end, as the same
 * reply can mean different things on iOS and Android. An end of undefined means that the outcome
 * isn't known yet, while 'notOpened' means that the provider's page never came up. For ZaloPay and
 * GrabMoca the methods called are checked as well.
 */
import type { KubOs } from 'kub_platform';
import { vietnamRepayment as settings } from 'tiro_config/markets/vietnamProviders.ts';
import { expect, test, vi } from 'vitest';
import { payWithGrabMoca } from './payWithGrabMoca.ts';
import { payWithVnPay } from './payWithVnPay.ts';
import { payWithZaloPay } from './payWithZaloPay.ts';

/** An SDK that answers each method with what is given for it. */
function sdk(replies: Readonly<Record<string, unknown>>) {
  // Keeps the names in the order of the calls, which the GrabMoca test compares as a whole.
  const called: string[] = [];
  const call = vi.fn(async (method: string) => {
    called.push(method);
    return replies[method];
  });
  return { call, called };
}

// Each platform has its own reply for a missing app. "-1" means it on iOS only, so on Android it
// must not send the customer to the store.
test.each<[KubOs, string, boolean]>([
  ['ios', '-1', true],
  ['android', '-1', false],
  ['android', 'PAYMENT_APP_NOT_FOUND', true],
  ['android', 'done', false],
])('on %s, the reply %s of ZaloPay leads to the store: %s', async (os, makePayment, isMissing) => {
  const { call, called } = sdk({ makePayment });
  const order = { settings: settings.zaloPay, isSandBox: false, os, token: 't' };
  expect(await payWithZaloPay(call, order)).toBe(isMissing ? 'inStore' : undefined);
  expect(called.includes('navigateToZaloPayStore')).toBe(isMissing);
});

// The store's rejection has to be caught and turned into an end; if it got through, the awaited
// call would throw and this test would fail.
test('where neither ZaloPay nor a store opens, nothing can have been paid', async () => {
  const call = async (method: string) => {
    if (method === 'navigateToZaloPayStore') throw new Error('No store');
    return '-1';
  };
  const order = { settings: settings.zaloPay, isSandBox: false, os: 'ios', token: 't' } as const;
  expect(await payWithZaloPay(call, order)).toBe('notOpened');
});

// A bank's app leaves the outcome open on iOS, but counts as 'left' on Android, where the SDK
// answers only once the customer is back. The null row stands for a reply that is in no table: it
// becomes the text "null", finds no end and falls back to 'left'.
test.each<[KubOs, string | null, string | undefined]>([
  ['ios', 'AppBackAction', 'left'],
  ['ios', 'WebBackAction', 'left'],
  ['ios', 'SuccessBackAction', 'paid'],
  ['ios', 'FaildBackAction', 'failed'],
  ['ios', 'CallMobileBankingApp', undefined],
  ['android', 'CallMobileBankingApp', 'left'],
  ['android', null, 'left'],
])('on %s, VNPay’s page that ends with %s means: %s', async (os, makePayment, says) => {
  const order = { settings: settings.vnPay, isSandBox: false, os, paymentUrl: 'u', appBackAlert: '?' };
  const end = await payWithVnPay(sdk({ makePayment }).call, order);
  // An end is either an object with `says` or undefined, so both are brought down to one value
  // that the table can hold.
  expect(typeof end === 'object' ? end.says : end).toBe(says);
});

// The order of the steps is what differs. Android must have the verifier stored before the page
// opens, so a null verifier stops it at 'notOpened' without a call of `makePayment`. On iOS the
// page opens first, and a null verifier afterwards changes nothing, since the customer may already
// be paying. The text 'true' from `initialize` isn't the boolean true, so nothing further is
// called.
test.each<[KubOs, object, readonly string[], string | undefined]>([
  ['android', {}, ['initialize', 'getCodeVerifier', 'makePayment'], undefined],
  ['ios', {}, ['initialize', 'makePayment', 'getCodeVerifier'], undefined],
  ['ios', { getCodeVerifier: null }, ['initialize', 'makePayment', 'getCodeVerifier'], undefined],
  ['android', { initialize: 'true' }, ['initialize'], 'notOpened'],
  ['android', { getCodeVerifier: null }, ['initialize', 'getCodeVerifier'], 'notOpened'],
  ['android', { makePayment: false }, ['initialize', 'getCodeVerifier', 'makePayment'], 'notOpened'],
])('on %s, GrabMoca with %o is asked for %s', async (os, replies, steps, end) => {
  // What a row gives replaces these defaults, as it is spread last. `makePayment` has no default
  // and so answers undefined, which counts as opened: only an explicit false means that it isn't.
  const { call, called } = sdk({ initialize: true, getCodeVerifier: 'v', ...replies });
  const order = { settings: settings.grabmoca.prod, os, request: 'r', storeVerifier: async () => true };
  expect(await payWithGrabMoca(call, order)).toBe(end);
  expect(called).toEqual(steps);
});
