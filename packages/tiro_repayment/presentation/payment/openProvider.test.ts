/*
 * Checks how `openProvider` sorts failures, using `vnpay` with a stubbed native module: where
 * nothing was opened it gives `notOpened`, other errors are thrown on.
 */
import { NativeModules } from 'react-native';
import type { SarvoCore } from 'sarvo_core';
import { vietnamRepayment as settings } from 'tiro_config/markets/vietnamProviders.ts';
import { expect, test } from 'vitest';
import { openProvider } from './openProvider.ts';

const fail = (code: string) => async () => {
  throw Object.assign(new Error('VNPay'), { code });
};

test.each([
  ['a build has no SDK of the provider', undefined, 'notOpened'],
  ['a phone has no web view', fail('NoWebViewInstalled'), 'notOpened'],
  ['the SDK breaks off', fail('Unknown'), 'broken'],
])('where %s, the payment counts as %3$s', async (_, makePayment, end) => {
  // With `undefined` the whole module is missing, not just its method.
  NativeModules.vnpay = makePayment && { initialize: async () => {}, makePayment };
  const order = { transactionId: '1', openingToken: 'u', returnAddress: '', settings, isInsider: false };
  const opening = openProvider({} as SarvoCore, { ...order, method: 'vnpay' });
  // A rejection becomes `broken` here, so the table can tell it from a returned end.
  expect(await opening.catch(() => 'broken')).toBe(end);
});
