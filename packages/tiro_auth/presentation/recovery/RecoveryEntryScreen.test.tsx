/*
 * Checks that leaving the entry screen while a code is still being prepared keeps the code's
 * screen from opening later.
 */
import { act, screen } from '@testing-library/react';
import { TIROUserOtpPhoneVerificationV2Api } from 'identityapi/oneTimeCodes';
import { PhoneNumberConfig } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { vietnam } from 'tiro_config';
import { expect, test } from 'vitest';
import { PinPassRecoveryEntryScreen } from './entryScreens.tsx';

test('who turns back while a code is prepared is not called to read it', async () => {
  // Stays pending until the test resolves it, so the test decides which comes first, the answer or
  // the way back.
  const prepared = Promise.withResolvers<object>();
  const { stack } = await openScreen(
    <PinPassRecoveryEntryScreen prefilledInfo={{ username: 'mai.do01' }} />,
    {
      isSecond: true,
      register: (di) => {
        di.registerSingleton(PhoneNumberConfig, vietnam.shared.phoneNumberConfig);
        const api = { tiroV2UsersPrepareOtpPost: () => prepared.promise };
        di.registerSingleton(TIROUserOtpPhoneVerificationV2Api, api as never);
      },
    },
  );
  await tap(screen.getByRole('button', { name: 'Tiếp tục' }));
  const [home, entry] = stack.entries;
  // The entry has to go before the answer arrives. The other way round, the code's screen would be
  // due to open and the check after the wait would not be tried.
  await act(async () => void (entry && stack.pop(entry)));
  await act(async () => prepared.resolve({}));
  expect(stack.entries).toEqual([home]);
});
