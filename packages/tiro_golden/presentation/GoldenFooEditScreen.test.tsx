/*
 * Opens the edit screen on a fake back-end and saves twice, the first time in vain. It checks that
 * the screen is left after the second save and that the typed number survived the failure.
 */
import { fireEvent, screen } from '@testing-library/react';
import { KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { testClient } from 'sarvo_http/testing';
import { PhoneNumberConfig } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { GoldenFooApi } from 'selfcareapi/goldenFoos';
import { vietnam } from 'tiro_config';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test, vi } from 'vitest';
import { GoldenFooEditScreen } from './GoldenFooEditScreen.tsx';

test('what could not be saved stays in the form, and is sent again', async () => {
  const stored = { id: 7, phoneNumber: '0912345678', dateTime: '2026-12-12T09:00:00' };
  // Answered in order: the load, the failed save, the save that succeeds. Another request before
  // the first save would shift them.
  const replies = [{ body: stored }, { status: 503 }, {}];
  const { client, backEnd } = testClient(() => replies.shift() ?? {});
  const register = (di: ServiceLocator) => {
    recordTracking(di);
    di.registerSingleton(GoldenFooApi, GoldenFooApi.over(client));
    // An empty object will do, as a record with an `id` does not reach the storage methods.
    di.registerSingleton(KubStorageProvider, {} as never);
    di.registerSingleton(PhoneNumberConfig, vietnam.shared.phoneNumberConfig);
  };
  const navigator = await openScreen(<GoldenFooEditScreen id="7" />, { register });
  // Replaced by a mock, so the test can see the navigation without performing it.
  const replaced = vi.spyOn(navigator, 'pushReplacementTyped').mockResolvedValue(undefined);

  fireEvent.change(screen.getByLabelText('Số điện thoại'), { target: { value: '0987654321' } });
  await tap(screen.getByText('Xác nhận'));
  // Closes the notice about the failed save, before the button is pressed again.
  await tap(screen.getByText('Đã hiểu'));
  expect(replaced).not.toHaveBeenCalled();
  await tap(screen.getByText('Xác nhận'));
  expect(replaced.mock.lastCall?.[1]).toMatchObject({ arguments: { id: '7' } });
  expect(backEnd.mock.lastCall?.[0].body).toMatchObject({ value: { phoneNumber: '0987654321' } });
});
