/*
 * Checks which links `appLinks` makes of one address, and in what order: the app's own scheme
 * comes before the web page or store entry, and a fallback page that isn't https is dropped.
 */
import { expect, test } from 'vitest';
import { appLinks } from './appLinks.ts';

test.each([
  ['tel:19001234', ['tel:19001234']],
  [
    'intent://pay?order=1#Intent;scheme=bank;package=com.bank;end',
    ['bank://pay?order=1', 'market://details?id=com.bank'],
  ],
  [
    'intent://pay#Intent;scheme=bank;S.browser_fallback_url=https%3A%2F%2Fbank.example%2Fpay%3Fa%3D1;end',
    ['bank://pay', 'https://bank.example/pay?a=1'],
  ],
  ['intent://x#Intent;S.browser_fallback_url=javascript%3Aalert(1);end', []],
])("a bank's page leads from the app to its own: %s", (url, links) => {
  expect(appLinks(url)).toEqual(links);
});
