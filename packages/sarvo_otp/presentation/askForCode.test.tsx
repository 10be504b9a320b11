/*
 * Checks the early exit of askForCode: without a known phone number it shows a notice and yields
 * undefined.
 */
import { screen } from '@testing-library/react';
import { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { expect, test } from 'vitest';
import { askForCode } from './askForCode.ts';

test('a customer without a phone number reads that no code can be sent', async () => {
  const navigator = await openScreen(null);
  const di = new ServiceLocator();
  di.registerSingleton(ICurrentUserRepository, {
    getCurrentUser: async () => undefined,
  } as unknown as ICurrentUserRepository);
  // Not awaited yet, because the promise settles after the notice is closed by the tap below.
  const proof = askForCode({ di, navigator }, 'cardUnblock');
  await screen.findByText(/không thể gửi mã OTP/);
  await tap(screen.getByRole('button'));
  expect(await proof).toBeUndefined();
});
