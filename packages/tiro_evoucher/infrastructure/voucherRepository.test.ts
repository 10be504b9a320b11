// @vitest-environment happy-dom
import { Decimal } from 'decimal.js';
import { ImageServiceBase } from 'kub_platform';
import type { JsonValue } from 'sarvo_http';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { voucherRepository } from './voucherRepository.ts';

const headers = { 'content-type': 'application/json' };

/**
 * Builds the repository on a back-end that gives the passed answer. Image ids serve as their own
 * addresses.
 */
function open(...[answer]: Parameters<typeof testServices>) {
  const { di, backEnd, logger } = testServices(answer);
  di.registerSingleton(ImageServiceBase, { getUrlFromId: (id) => id });
  return { vouchers: voucherRepository(di), backEnd, logger };
}

// The code in the body decides, not the status: 19.9 is cut to 19, which is 'notAvailable'. A code
// outside the table, such as 17, and a body without one both end as 'unexpected'.
test.each([
  [404, { code: 4 }, 'notAvailable'],
  [500, { code: 19.9, message: 'sold out' }, 'notAvailable'],
  [409, { code: 7 }, 'paymentFailed'],
  [503, { code: 1 }, 'serviceFailed'],
  [500, { code: 17 }, 'unexpected'],
  [400, { stringCode: 'no code' }, 'unexpected'],
  [502, 'Bad gateway', 'unexpected'],
  [401, '', 'unexpected'],
])('status %i with %j tells that it is %s', async (status, body, failure) => {
  const { vouchers, logger } = open(() => ({ status, body, headers }));
  const answer = await vouchers.retrieveVoucherDetail('7');
  expect(answer._unsafeUnwrapErr().case).toBe(failure);
  // An error that the back-end answered with is an expected outcome, so nothing is logged.
  expect(logger.lines).toEqual([]);
});

test('searches for any letters', async () => {
  const { vouchers, backEnd } = open(() => ({ body: { totalCount: 0, items: [] }, headers }));
  await vouchers.retrieveVoucherProducts({ text: 'cà phê' }, 2);
  const query = Object.fromEntries(backEnd.mock.lastCall?.[0].query ?? []);
  // The key is Base64 of the UTF-8 bytes, which is how the accented letters survive.
  expect(Buffer.from(String(query.key), 'base64').toString()).toBe('cà phê');
  expect(query.page).toBe('2');
});

test('the voucher that was bought last comes first, in whatever order the lender lists them', async () => {
  const product = { id: 7, name: 'Coffee', merchant: { id: 1, name: 'Café' }, price: 90_000 };
  const days = ['2026-04-30', '2026-05-01', '2026-04-30'];
  const body = days.map((day, id) => {
    // The index becomes both id and hour: 0 and 2 share a day, and 2 is the later, hence the order
    // 1, 2, 0.
    const purchasedAt = `${day}T0${id}:00:00Z`;
    return { id, product, code: 'X', purchasedAt, validTo: purchasedAt };
  });
  const bought = await open(() => ({ body, headers })).vouchers.findPurchases('7');
  expect(bought?.map(({ id }) => id)).toEqual(['1', '2', '0']);
});

test('a purchase that a broken service may have made is not said to have failed', async () => {
  const voucher = { id: '7', price: new Decimal(90_000) } as Parameters<typeof buy>[0];
  let reply: { status: number; body: JsonValue; headers: typeof headers } = {
    status: 500,
    body: { code: 7 },
    headers,
  };
  // Reads `reply` anew at each call, so assigning it changes the next answer.
  const { vouchers } = open(() => reply);
  const buy = vouchers.purchase;
  // Code 7 alone would mean 'paymentFailed', but after status 500 the outcome of the order stays
  // open.
  expect((await buy(voucher, '61'))._unsafeUnwrapErr().case).toBe('unanswered');
  reply = { status: 409, body: { code: 3 }, headers };
  // Code 3 stands for 'serviceFailed', which doesn't rule out a charge, even with status 409.
  expect((await buy(voucher, '61'))._unsafeUnwrapErr().case).toBe('unanswered');
  reply = { status: 409, body: { code: 7 }, headers };
  expect((await buy(voucher, '61'))._unsafeUnwrapErr().case).toBe('paymentFailed');
  // These orders were turned away: the first has no code at all, the others carry one of the
  // `refusals`. They count as failed, and as the table doesn't list them, the case is
  // 'unexpected'.
  for (const [status, body] of [
    [429, {}],
    [400, { code: 400 }],
    [401, { code: 401 }],
  ] as const) {
    reply = { status, body, headers };
    expect((await buy(voucher, '61'))._unsafeUnwrapErr().case).toBe('unexpected');
  }
});
