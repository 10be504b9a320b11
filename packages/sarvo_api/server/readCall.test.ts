/*
 * Checks that a request is read back into typed arguments, and that one that doesn't fit is
 * refused with a message that names the place. Both tests go through a single endpoint that has
 * path, query, header and body parts.
 */
import { expect, test } from 'vitest';
import { listOf } from '../codec/collections.ts';
import { named, required } from '../codec/fields.ts';
import { model } from '../codec/model.ts';
import { boolean, id, integer, text } from '../codec/scalars.ts';
import { post } from '../endpoint/Endpoint.ts';
import { readCall } from './readCall.ts';

const repay = post('/loans/{number}/repay', {
  path: { number: id },
  query: { page: required(integer), tags: listOf(text) },
  headers: { isTest: named('X-Test', boolean) },
  body: model({ fees: listOf(model({ amount: integer })) }),
});

/**
 * The `/v2` is not part of the endpoint's path, so each case also covers a prefix.
 */
const read = (address: string, body = '{}', headers = {}) =>
  readCall(repay, new Request(`https://api.test/v2${address}`, { method: 'POST', body, headers }));

test('a call is read below any prefix, each value in its own type', async () => {
  // `tags` holds texts, so `5` stays `'5'`, while `page=2` becomes a number.
  const call = read('/loans/7/repay?tags=5&tags=b&page=2', '{"fees":null}', { 'x-test': 'false' });
  expect(await call).toEqual({ number: '7', page: 2, tags: ['5', 'b'], isTest: false, body: {} });
});

// `1.5` is valid JSON and fails only as an integer, whereas an empty body already fails at
// parsing.
test.each([
  ['/loans/7/pay?page=2', '{}', '/v2/loans/7/pay is not /loans/{number}/repay'],
  ['/loans/a/repay?page=2', '{}', 'path.number: expected an integer, got a text'],
  ['/loans/7/repay', '{}', 'query.page: is missing'],
  ['/loans/7/repay?page=1.5', '{}', 'query.page: expected an integer, got a number with a fraction'],
  ['/loans/7/repay?page=1', '', 'the body is no JSON'],
  [
    '/loans/7/repay?page=1',
    '{"fees":[{"amount":"5"}]}',
    'body.fees[0].amount: expected an integer, got a text',
  ],
])('%s with %s tells what is wrong', async (address, body, message) => {
  await expect(read(address, body)).rejects.toThrow(message);
});
