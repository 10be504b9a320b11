/*
 * Checks which form events SignOtpView dispatches while a code is typed or another one is asked
 * for. openCode builds the element from JSON, opens the screen with bare services and returns two
 * helpers: one types into the field, the other reads what was dispatched so far. A changed value
 * is read as the value itself and other events by their case, so a submitted code shows as the
 * code followed by 'continue'.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { JsonFormManager } from 'dynamic_forms';
import { KubStorageProvider } from 'kub_storage';
import { OTPv2Api } from 'mobilecommonapi';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { LoanSignatureSignOtp } from '../../domain/signing/signingElements.ts';
import { SignOtpView } from './SignOtpView.tsx';

async function openCode(otpError?: string) {
  const forms = new JsonFormManager(recordingLogger());
  // JSON.stringify drops an undefined otpError, so the element is then read without that property.
  forms.init(JSON.stringify({ '@name': 'loanSignatureSignOtp', id: 'code', otpError }), [
    LoanSignatureSignOtp,
  ]);
  const dispatch = vi.fn();
  await openScreen(<SignOtpView element={forms.form as LoanSignatureSignOtp} dispatch={dispatch} />, {
    register(locator) {
      const users = { isInsider: async () => false } as Partial<ICurrentUserRepository>;
      locator.registerSingleton(ICurrentUserRepository, users as ICurrentUserRepository);
      // These codes are none of theirs.
      locator.registerSingleton(KubStorageProvider, {} as KubStorageProvider);
      locator.registerSingleton(OTPv2Api, {} as OTPv2Api);
    },
  });
  // Awaiting act lets the renders and promises set off by the change settle before the next
  // expectation.
  const type = (value: string) =>
    act(async () => void fireEvent.change(screen.getByTestId('__otpTextField__'), { target: { value } }));
  const submitted = () =>
    dispatch.mock.calls.map(([event]) => (event.case === 'changeValue' ? event.value : event.case));
  return { type, submitted };
}

test('a code is submitted once it is whole, and not by opening the screen', async () => {
  const { type, submitted } = await openCode();
  await type('12345');
  // Five digits are not yet whole; the sixth one below submits without a tap on any button.
  expect(submitted()).toEqual([]);
  await type('123456');
  expect(submitted()).toEqual(['123456', 'continue']);
});

test('after an expired code, the customer has another one sent, once, and types it in peace', async () => {
  const { type, submitted } = await openCode('Expired');
  await tap(screen.getByRole('button', { name: 'Đã hiểu' }));
  await type('123456');
  // Six digits do reach validateOtpCode, but after 'Expired' it returns an error before
  // submitting, so nothing is dispatched.
  expect(submitted()).toEqual([]);
  await tap(screen.getByRole('button', { name: 'Đã hiểu' }));
  await tap(screen.getByTestId('__otpSendButton__'));
  await type('1');
  await type('12');
  // The one pair comes from asking for another code. Typing '1' and '12' afterwards adds nothing
  // to it.
  expect(submitted()).toEqual(['', 'continue']);
});

test.each([undefined, 'Invalid'])(
  'whose code (%s) does not come has another one sent at once',
  async (otpError) => {
    const { submitted } = await openCode(otpError);
    // An error opens a dialog over the screen, which has to be closed before the send button is
    // tapped.
    if (otpError) await tap(screen.getByRole('button', { name: 'Thử lại' }));
    await tap(screen.getByTestId('__otpSendButton__'));
    expect(submitted()).toEqual(['', 'continue']);
  },
);
