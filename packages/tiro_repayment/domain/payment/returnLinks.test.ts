/*
 * Checks how return links and return pages are matched to a provider and read. The link cases vary
 * the encoding and the place of the mark, and the page cases vary the host.
 */
import { expect, test } from 'vitest';
import { readReturnLink, readReturnPage } from './returnLinks.ts';

/**
 * Serves the providers whose mark is a path; vnpay and grabmoca are found by a piece of their own
 * scheme.
 */
const result = 'tiro://repayment/result';
/** Its Base64 text holds a plus sign. */
const paidByMomo = Buffer.from('{"resultCode":0,"message":"~>~>~>"}').toString('base64');

// Each row gives a label, the link, the method expected and what the answer says. A plus sign read
// as a blank, or a second escape left in place, would spoil the Base64 or JSON of the MoMo rows.
test.each([
  ['a plus sign', `${result}/momo?data=${paidByMomo}`, 'momo', 'paid'],
  ['an escape', `${result}/momo?data=${encodeURIComponent(paidByMomo)}`, 'momo', 'paid'],
  [
    'two escapes',
    `${result}/momo?data=${encodeURIComponent(encodeURIComponent(paidByMomo))}`,
    'momo',
    'paid',
  ],
  ['a text that would end it', `${result}/zalopay?title=%231%26code%3D5&code=1`, 'zalo', 'paid'],
  ['an encoded question mark', `${result}/zalopay%3Fcode=1`, 'zalo', 'paid'],
  ['nonsense', `${result}/momo?data=%%%`, 'momo', 'unclear'],
  ['a number as a text', `${result}/momo?data=${btoa('{"resultCode":"0"}')}`, 'momo', 'unclear'],
  ['a number of another kind', `${result}/momo?data=${btoa('{"resultCode":9}')}`, 'momo', 'failed'],
  ['no answer', 'qzvnvnpay://return?vnp_ResponseCode=', 'vnpay', 'unclear'],
  ['its own scheme', 'qzvnvnpay://return?vnp_ResponseCode=00', 'vnpay', 'paid'],
  ['a wait', `${result}/shopeepay?result_code=203`, 'shopee', 'unclear'],
  ['the name of another in its query', `${result}/zalopay?code=1&x=momo`, 'zalo', 'paid'],
  ['an agreement', 'gc-1-tiro-ios://open?code=a+b', 'grabmoca', 'authorised'],
  ['a refusal', 'gc-1-tiro-ios://open?error=denied', 'grabmoca', 'failed'],
])('a return link with %s is understood', (_, link, method, says) => {
  // Compares only the fields named, so an answer's code and reason are not checked here.
  expect(readReturnLink(link)).toMatchObject({ method, answer: { says } });
});

// The first link has "momo" in its query alone, and marks are sought only before the question
// mark.
test('links of nobody are nobody’s', () => {
  expect(readReturnLink('tiro://home?x=momo')).toBeUndefined();
  expect(readReturnLink('')).toBeUndefined();
});

// The host has to match as a whole, not as a beginning or inside the query. The right host without
// a code still gives undefined, since 'unclear' means that the customer isn't done.
test.each([
  ['https://back.tiro.example/?vpc_TxnResponseCode=0', 'paid'],
  ['https://back.tiro.example/?vpc_TxnResponseCode=99', 'failed'],
  ['https://back.tiro.example/', undefined],
  ['https://tiro.example/?vpc_TxnResponseCode=0', undefined],
  ['https://back.tiro.example.evil.example/?vpc_TxnResponseCode=0', undefined],
  ['https://evil.example/?vpc_TxnResponseCode=0&to=back.tiro.example', undefined],
  ['about:blank', undefined],
])('the page at %s says: %s', (url, says) => {
  // The return address may be a full URL or a bare host; both must give the same result.
  for (const address of ['https://back.tiro.example/', 'back.tiro.example'])
    expect(readReturnPage('onepay', url, address)?.says).toBe(says);
});
