/*
 * Checks which links and printed codes count as an order, and that others give nothing instead of
 * throwing.
 */
import { expect, test } from 'vitest';
import { readPaymentCode, readPaymentLink } from './paymentLink.ts';

const link = (changes: Record<string, string> = {}) =>
  `tiro://qr?${new URLSearchParams({ channel: 'KIVO', transid: 'T/1+2', partnercusid: '', sourcesystem: 'POS', ...changes })}`;
/**
 * Encodes the inner link twice. Reading the query undoes one layer, and readPaymentCode must undo
 * the other.
 */
const code = (inner: string) =>
  `https://link.example/a?af_dp=${encodeURIComponent(encodeURIComponent(inner))}`;
const order = { transactionId: 'T/1+2', partnerCustomerId: '', sourceSystem: 'POS' };

test('an order is read from a link, and from the code that a merchant prints', () => {
  expect(readPaymentLink(link())).toEqual(order);
  expect(readPaymentCode(code(link()))).toEqual(order);
  // Encoded once, the link shows its "?" as soon as the query is read. Decoding it again would
  // turn "%2B" into "+", which a query reads as a space: "T/1 2".
  expect(readPaymentCode(`https://link.example/a?af_dp=${encodeURIComponent(link())}`)).toEqual(order);
});

test.each([
  ['of another channel', link({ channel: 'kivo' })],
  ['that is incomplete', 'tiro://qr?channel=KIVO&transid=1'],
  ['that would call another address', link({ transid: '..' })],
  ['without a number', link({ transid: '' })],
  ['longer than any code', link({ transid: '7'.repeat(10_000) })],
  ['that is none', 'https://'],
])('a link %s pays nothing', (_, text) => {
  expect(readPaymentLink(text)).toBeUndefined();
  expect(readPaymentCode(code(text))).toBeUndefined();
});

// "%25E0" becomes "%E0", which decodeURIComponent throws on. The last one is a link for the app
// itself, without the af_dp that a printed code needs.
test.each([
  'WIFI:S:shop;;',
  '0900000001',
  'https://link.example/?af_dp',
  'https://link.example/?af_dp=%25E0',
  link(),
])('the code "%s" is no order', (text) => expect(readPaymentCode(text)).toBeUndefined());
