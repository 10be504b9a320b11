/*
 * Checks how replies of the back-end become orders and offers, and what is sent to ask for them.
 */
import { Decimal } from 'decimal.js';
import { IIdentityRepository } from 'sarvo_auth';
import { parseJson } from 'sarvo_http';
import { testServices } from 'tiro_api/testing';
import { expect, test } from 'vitest';
import { qrRepository } from './qrRepository.ts';

/**
 * Through JSON, fields that are undefined vanish, so the repository meets them as missing, as in a
 * real reply.
 */
function open(reply: object) {
  const { di, backEnd } = testServices(() => ({ body: parseJson(JSON.stringify(reply)) }));
  // No customer is known here, which is why the request below carries an empty cuid.
  di.registerSingleton(IIdentityRepository, { userCuid: async () => undefined } as IIdentityRepository);
  return { repository: qrRepository(di), backEnd };
}

// Covers both spellings, with capitals and underscores or without. A status that isn't known, or
// is missing, must not be payable.
test.each([
  ['OFFERED', undefined, 'payable'],
  ['created', undefined, 'payable'],
  ['DENIED', 'TRANSACTION_EXPIRED', 'expired'],
  ['DENIED', 'CLIENT_NOT_FOUND', 'invalid'],
  ['IN_PROGRESS', undefined, 'invalid'],
  [undefined, undefined, 'invalid'],
])('an order that is %s because of %s is %s', async (transactionStatus, reasonCode, state) => {
  const { repository } = open({ transactionStatus, reasonCode });
  expect((await repository.getTransaction('1'))._unsafeUnwrap().state).toBe(state);
});

test('offers are asked for in the name of whoever scanned the order', async () => {
  const { repository, backEnd } = open({ offers: [{ code: 'A', interestRate: 0.02 }] });
  const amount = { amount: new Decimal(5), currency: 'VND' };
  const transaction = {
    transactionId: 'T1',
    state: 'payable',
    merchantName: '',
    finalAmount: amount,
    originalFinalAmount: amount,
  } as const;
  const payment = { transaction, contractNumber: '9', partnerCustomerId: 'p', sourceSystem: 's' };
  const [offer] = (await repository.getOffers(payment))._unsafeUnwrap();
  // The reply has no tenor, so the number of instalments falls back to 0 and the offer is still
  // given.
  expect(offer).toMatchObject({ code: 'A', interestRate: 0.02, numberOfInstallments: 0 });
  // The order's own number goes along as flowId, next to what the scanned link said.
  expect(backEnd.mock.lastCall?.[0].body).toMatchObject({
    value: { contractNumber: '9', cuid: '', partnerCustomerId: 'p', authenticatedUserId: 's', flowId: 'T1' },
  });
});
