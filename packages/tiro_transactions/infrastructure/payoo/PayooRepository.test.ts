import { testClient } from 'sarvo_http/testing';
import { recordingLogger, settled } from 'sarvo_shared_core/testing';
import { PaymentTransactionControllerApi } from 'selfcareapi/payments';
import { expect, test } from 'vitest';
import { PayooRepository } from './PayooRepository.ts';

async function pay(answer: string | Error | undefined, status = 200) {
  const { client, backEnd } = testClient(() => ({ status, body: {} }));
  const logger = recordingLogger();
  const repository = new PayooRepository({
    openPayoo: async () => {
      if (answer instanceof Error) throw answer;
      return answer;
    },
    settings: { payooMerchantId: '1000', payooIsDev: false, browserPages: '' },
    vault: { get: () => null },
    api: PaymentTransactionControllerApi.over(client),
    logger,
  });
  const end = await repository.pay('DIEN');
  await settled();
  return { end, backEnd, logger };
}

test('the lender hears of a payment exactly what Payoo said', async () => {
  const answer = '{"orderId": 5, "groupType":1, "note":"Điện"}';
  const { end, backEnd } = await pay(answer);
  expect(end._unsafeUnwrap()?.isPaid).toBe(true);
  expect(backEnd.mock.lastCall?.[0].body).toEqual({
    kind: 'json',
    value: { transactionData: Buffer.from(answer).toString('base64') },
  });
});

test.each([
  ['{"orderId":"5","groupType":0}', true, 1],
  ['{"orderId":"5","groupType":2}', false, 1],
  ['{"orderId":"5","groupType":"1"}', false, 1],
  ['{"orderId":null,"groupType":1}', true, 0],
  ['not JSON', false, 0],
  ['null', false, 0],
])('%s means paid: %s', async (answer, isPaid, reports) => {
  const { end, backEnd } = await pay(answer);
  expect(end._unsafeUnwrap()?.isPaid).toBe(isPaid);
  expect(backEnd).toHaveBeenCalledTimes(reports);
});

test('who went back has paid nothing; who was not let in is told', async () => {
  expect((await pay(undefined)).end._unsafeUnwrap()).toBeUndefined();
  expect((await pay('')).end._unsafeUnwrap()).toBeUndefined();
  expect((await pay(new Error('no SDK'))).end.isErr()).toBe(true);
});

test('a payment that the lender did not take note of is a payment', async () => {
  const { end, logger } = await pay('{"orderId":"5","groupType":1}', 500);
  expect(end._unsafeUnwrap()?.isPaid).toBe(true);
  expect(logger.lines).toHaveLength(1);
});
