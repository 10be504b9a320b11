/*
 * Pays through the native payu module, here a mock that answers Success at once, and checks what
 * the app hands to it. The mock is put in after openApp, on the NativeModules of the running app,
 * and before the payment starts.
 */
import { expect, jest, test } from '@jest/globals';
import type * as ReactNative from 'react-native';
import { openApp } from './openApp';

test('a screen reader turns the dial, and the gateway’s SDK is paid with what it says', async () => {
  const { screen, signIn, press, act, fireEvent } = await openApp();
  const { NativeModules }: typeof ReactNative = require('react-native');
  const makePayment = jest.fn<(call: object) => Promise<string>>().mockResolvedValue('Success');
  NativeModules.payu = { makePayment };

  await signIn('the products of India');
  await press(/6500022106001/);
  await press('Thanh toán');
  const dial = await screen.findByRole('slider');
  await act(async () => {
    fireEvent(dial, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  });
  const amount = String(screen.getByRole('slider').props['aria-valuetext']);
  await press('Thanh toán');
  await screen.findByText('Chọn phương thức thanh toán');
  await press('Thanh toán');
  await screen.findByText('Thanh toán thành công!');
  const [[call] = []] = makePayment.mock.calls;
  // The amount is what the dial says, stripped to its digits: 1.500 would be asked for as 1500.0.
  expect(call).toMatchObject({
    amount: `${amount.replace(/\D/g, '')}.0`,
    productInfo: '6500022106001',
    isNetBanking: true,
  });
});
