/*
 * Opens the about screen with fake services and follows the two ways in which insider status
 * matters: the hidden taps and the check on opening. Timers are faked, so the three-second window
 * of the tap counter passes on command.
 */
import { act, screen } from '@testing-library/react';
import { IPlatformService } from 'kub_platform';
import { ok } from 'neverthrow';
import { IIdentityRepository } from 'sarvo_auth';
import { testClient } from 'sarvo_http/testing';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { DocumentV2Api } from 'selfcareapi/contentDocuments';
import { EnumerationsApi } from 'selfcareapi/enumerations';
import { UserV2Api } from 'selfcareapi/userProfiles';
import { IDeeplinkService } from 'tiro_domain';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { aboutUsScreen } from './AboutUsScreen.tsx';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

async function open(becomesInsider: boolean) {
  // Shared by the two fakes below: refreshToken changes it and isInsider reads it, so the new
  // status shows up only after a refresh.
  let isInsider = false;
  const { client } = testClient(() => ({ body: {} }));
  const users: Partial<ICurrentUserRepository> = {
    userId: async () => 'mai',
    isInsider: async () => isInsider,
    getCurrentUser: async () => ({ id: 'mai', signOnState: 'client' }),
    isCurrentUserAnonymous: async () => false,
  };
  const refreshToken = async () => {
    isInsider = becomesInsider;
    return ok(undefined);
  };
  const navigator = await openScreen(aboutUsScreen('https://staff.test/')(), {
    register: (di) => {
      di.registerSingleton(DocumentV2Api, DocumentV2Api.over(client));
      di.registerSingleton(EnumerationsApi, EnumerationsApi.over(client));
      di.registerSingleton(UserV2Api, UserV2Api.over(client));
      di.registerSingleton(IDeeplinkService, {} as never);
      di.registerSingleton(IPlatformService, {
        // An empty build number leaves the version as plain "1.2", which the tests look for.
        getPackageInfo: async () => ({ version: '1.2', buildNumber: '' }),
      } as never);
      di.registerSingleton(ICurrentUserRepository, users as ICurrentUserRepository);
      di.registerSingleton(IIdentityRepository, { refreshToken } as never);
    },
  });
  // Lets the pending promises of the first load settle before a test looks at the screen.
  await act(() => vi.advanceTimersByTimeAsync(0));
  // The push resolves at once and opens nothing, so the code after it runs within the test.
  return vi.spyOn(navigator, 'pushTyped').mockResolvedValue(undefined);
}

test('five quick taps on the version, which are counted there, lead to the portal for staff', async () => {
  const opened = await open(false);
  const version = screen.getByTestId('__aboutUsVersion__');
  for (let taps = 0; taps < 4; taps++) await tap(version);
  screen.getByText('1.2 4');
  // After three seconds the count returns to 0 and its number disappears; the four earlier taps no
  // longer add to the next ones.
  await act(() => vi.advanceTimersByTimeAsync(3000));
  screen.getByText('1.2');
  // The fifth tap opens the portal; the sixth makes the count 6 and must not open it again.
  for (let taps = 0; taps < 6; taps++) await tap(version);
  expect(opened).toHaveBeenCalledOnce();
});

test('who has become an insider elsewhere is one here', async () => {
  await open(true);
  screen.getByText('Insider');
});
