/*
 * Builds tokens by hand and pins down how they are read: which check refuses a malformed one, what
 * claims come back, and how the time left is judged.
 */
import { expect, test } from 'vitest';
import { getCuid, getPayload, isAccessTokenExpired, isAccessTokenValid } from './accessToken.ts';

/**
 * The text becomes UTF-8 bytes first, because btoa throws on characters above U+00FF, such as the
 * Đ below.
 */
const encode = (text: string) =>
  btoa(String.fromCharCode(...new TextEncoder().encode(text)))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replace(/=+$/, '');
const tokenWith = (payload: unknown) => `h.${encode(JSON.stringify(payload))}.s`;

test.each([
  [undefined, 'Access token is null'],
  ['', 'Access token is empty'],
  ['a.b', 'Invalid token length 2'],
  ['a.b.c.d', 'Invalid token length 4'],
  ['h.abcde.s', 'Invalid base64url string in token'],
  ['h.abc.s', 'Invalid payload format'],
  [tokenWith(['cuid']), 'Invalid payload format'],
  [tokenWith({ sub: 'lan' }), 'No CUID found'],
])('the customer number of %s: %s', (accessToken, message) => {
  expect(getCuid({ accessToken })._unsafeUnwrapErr()).toBe(message);
});

test('claims are read whatever they hold', () => {
  const accessToken = tokenWith({ cuid: '90000002', name: 'Đỗ Thị Mai ÿ?>' });
  expect(getCuid({ accessToken })._unsafeUnwrap()).toBe('90000002');
  expect(getPayload({ accessToken })).toEqual({ cuid: '90000002', name: 'Đỗ Thị Mai ÿ?>' });
});

// With 58 seconds left a token is neither valid nor expired, as validity needs 60. Flooring takes
// up to a second off, so 62 still leaves more than 61.
test.each([
  [-1, false, true],
  [58, false, false],
  [62, true, false],
])('a token that ends in %i seconds', (seconds, isValid, isExpired) => {
  const accessToken = tokenWith({ exp: Math.floor(Date.now() / 1000) + seconds });
  expect([isAccessTokenValid(accessToken), isAccessTokenExpired(accessToken)]).toEqual([isValid, isExpired]);
});
