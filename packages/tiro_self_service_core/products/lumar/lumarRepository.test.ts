/*
 * Runs the repository against a fake back-end that gives one fixed reply to whatever is asked, and
 * checks both what comes back and what was sent. Each test builds its own locator through backEnd,
 * so the recorded requests belong to that test alone. The drawdown tests share one set of terms,
 * and the exact request they lead to is written out in full.
 */
import { Decimal } from 'decimal.js';
import { ILocationService, ImeiServiceToken } from 'kub_platform';
import { ServiceLocator } from 'sarvo_core';
import type { JsonValue } from 'sarvo_http';
import { testClient } from 'sarvo_http/testing';
import { Logger } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { SalesApi } from 'selfcareapi/sales';
import { Temporal } from 'temporal-polyfill';
import { expect, test } from 'vitest';
import { firstDrawdown } from './drawdown/drawdownRules.ts';
import { lumarRepository } from './lumarRepository.ts';

const terms = {
  availableLimit: new Decimal(20_000),
  annualisedRateOfInterest: new Decimal('0.18'),
  transactionFee: new Decimal('0.02'),
  accountHolder: 'Asha Rao',
  accountNumber: '501',
  bankName: 'Bank of the Coast',
  currency: 'INR',
};
/**
 * From these terms the first drawdown is 5000, as the request test shows: the fee is 5000 × 0.02 =
 * 100, and 20,000 − 5000 leaves a limit of 15,000.
 */
const data = firstDrawdown('64', terms, Temporal.PlainDateTime.from('2026-12-31T08:00:00'));

function backEnd(status: number, reply: JsonValue) {
  const { client, backEnd: asked } = testClient(() => ({ status, body: reply }));
  const di = new ServiceLocator();
  di.registerSingleton(SalesApi, SalesApi.over(client));
  di.registerSingleton(Logger, recordingLogger());
  // No position is known here, so the request test also covers a drawdown from a device that
  // cannot say where it is.
  di.registerSingleton(ILocationService, { getLastKnownPosition: async () => null } as ILocationService);
  di.registerSingleton(ImeiServiceToken, { getImeis: async () => ['1', '2'] } as never);
  const repository = lumarRepository(di);
  return { asked, repository, draw: () => repository.draw(data, 'proof') };
}

// The last column is the transaction number if money was drawn, or else the case of the failure.
// The repository compares the status with 'success' and 'unknownError' alone, so the
// newInThisVersion row relies on the API client not passing on a name it does not know.
test.each([
  [200, { drawdownStatus: 'success', transactionId: 'L1' }, 'L1'],
  [200, { drawdownStatus: 'insufficientBalance' }, 'insufficientBalance'],
  [200, { drawdownStatus: 'otpError' }, 'otpError'],
  [403, {}, 'unexpected'],
  // Nobody knows whether money was sent.
  [200, { drawdownStatus: 'unknownError' }, 'unanswered'],
  [200, { drawdownStatus: 'newInThisVersion' }, 'unanswered'],
  [200, {}, 'unanswered'],
  [500, {}, 'unanswered'],
])('%i %o means %s', async (status, reply, expected) => {
  const { draw, asked } = backEnd(status, reply);
  const end = await draw();
  expect(end.isOk() ? end.value : end.error.case).toBe(expected);
  // A drawdown must not be tried again after a failure: a second request could send the money
  // twice.
  expect(asked).toHaveBeenCalledTimes(1);
});

test('the lender is told what the customer saw, and where the money goes', async () => {
  const { draw, asked } = backEnd(200, { drawdownStatus: 'success' });
  await draw();
  const request = asked.mock.calls[0]?.[0];
  expect(request?.path).toBe('/v3/lumar/64/drawdown/confirm');
  // The repository leaves both coordinates undefined, yet they are expected in the body as null
  // and not left out.
  expect(request?.body).toEqual({
    kind: 'json',
    value: {
      otpToken: 'proof',
      drawdownAmount: { currency: 'INR', value: 5000 },
      availableLimitBefore: 20_000,
      availableLimitAfter: 15_000,
      annualisedRateofInterest: 0.18,
      transactionFee: 100,
      firstName: '',
      lastName: 'Asha Rao',
      middleName: '',
      accountNumber: '501',
      bankName: 'Bank of the Coast',
      latitude: null,
      longitude: null,
      deviceIDIMEI: '[1, 2]',
    },
  });
});

// An entry without a number is named after the number before it and a count that starts again at
// each number: '+1' before there is one, then '7+1' and '7+2' after '7'. Equal entries so keep
// different ids in the list.
test('transactions without a number are listed, once, and the next page follows the last number', async () => {
  const entry = { transactionDateTime: '2026-12-01T08:00:00Z', amount: 5, currency: 'INR' };
  const { repository, asked } = backEnd(200, {
    transactions: [entry, { ...entry, transactionId: '7' }, entry, entry],
  });
  const read = async (last?: { readonly id: string }) => {
    const page = await repository.getTransactions('64', { last: last as never });
    return page._unsafeUnwrap().items;
  };
  const first = await read();
  expect(first.map(({ id }) => id)).toEqual(['+1', '7', '7+1', '7+2']);
  // The last id is '7+2', which was made up for the list. The back-end has to be asked with the
  // '7' inside it.
  await read(first.at(-1));
  expect(asked.mock.lastCall?.[0].query).toContainEqual(['skipBeforeId', '7']);
});
