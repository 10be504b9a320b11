/*
 * Checks how addresses are sorted: which count as internal, which headers they get, which forget
 * the customer and which do not open.
 */
import { expect, test } from 'vitest';
import { testWebPages } from '../testing/testWebPages.ts';
import { isInternal, pageRequest } from './pageRequest.ts';

// The host decides, not the text: `nottiro.example` merely ends alike, and a bare `tiro.example`
// is no URL without its scheme.
test.each([
  ['https://www.tiro.example/help', true],
  ['https://forms.example/Pages/1', true],
  ['https://forms.example/login', false],
  ['https://evil.example/?from=tiro.example.', false],
  ['https://tiro.example.evil.example/', false],
  ['https://nottiro.example/', false],
  ['tiro.example', false],
])('%s is a page of the app: %s', (url, expected) => {
  expect(isInternal(url, testWebPages)).toBe(expected);
});

// Over plain http even an own host gets no `Authorization`, as trust needs https too.
test.each([
  ['https://tiro.example/delete', { Authorization: 'Bearer 1', 'X-App': 'tiro' }],
  ['http://tiro.example/delete', { 'X-App': 'tiro' }],
  ['https://evil.example/', { 'X-App': 'tiro' }],
])('who is signed in is told to own pages only: %s', (url, headers) => {
  const request = pageRequest({ url, headers: { Authorization: 'Bearer 1', 'X-App': 'tiro' } }, testWebPages);
  expect(request).toMatchObject({ uri: url, headers });
});

// Either reason is enough: a header that is sent, or an address that begins with one of
// `applications`.
test.each([
  ['https://tiro.example/help', {}, false],
  ['https://tiro.example/help', { token: 'app' }, true],
  ['https://tiro.example/apply?from=offer', {}, true],
])(
  'a page that customers apply on forgets each of them, whatever leads there: %s',
  (url, headers, expected) => {
    expect(pageRequest({ url, headers }, testWebPages)?.forgetsCustomer).toBe(expected);
  },
);

// The first three parse but are not http or https; the last does not parse.
test.each(['javascript:alert(1)', 'file:///data/secret', 'intent://x', 'nonsense'])(
  '%s is not opened',
  (url) => {
    expect(pageRequest({ url }, testWebPages)).toBeUndefined();
  },
);
