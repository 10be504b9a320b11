/*
 * Plays whole video calls against the guideline page, with the browser's tab and the app lock
 * replaced by fakes. The helper opens the page, presses Continue and hands back the means to end
 * the call and to count who holds the app open. The tests then check two things: which screen
 * follows, and that nobody holds the app open once the call is over.
 */
import { act, screen } from '@testing-library/react';
import { passToWaitingTab } from 'kub_platform/waitingTab';
import { IKubVault } from 'kub_vault';
import { Messages } from 'sarvo_l10n';
import { IAppLock } from 'sarvo_shared';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { recordTracking } from 'tiro_tracking/testing';
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { CardsSettingsToken } from '../../domain/CardsSettings.ts';
import { CardsScreens } from '../../domain/screens.ts';
import { toCard } from '../../infrastructure/toCard.ts';
import { KycGuidelineScreen } from './KycGuidelineScreen.tsx';

// The button is found by its English name, so the language has to be set before a page opens.
beforeAll(() => Messages.setLocale('en_VN'));
// Brings real timers back even when a test fails before it does so itself.
afterEach(() => void vi.useRealTimers());

const service = { baseUrl: '', authPath: '', callServerUrl: '' };

/** Begins a call, for which the browser opens `tab`. */
async function call(tab: Partial<Window> | null) {
  const openTab = vi.spyOn(window, 'open').mockReturnValue(tab as Window | null);
  // A count, not a flag: letting go twice would give -1 and fail a test that expects 0.
  let holders = 0;
  const holdOpen = () => {
    holders++;
    return () => void holders--;
  };
  const navigator = await openScreen(<KycGuidelineScreen contractNumber="9" card={toCard({})} />, {
    isSecond: true,
    register(di) {
      recordTracking(di);
      di.registerSingleton(IAppLock, { holdOpen } as unknown as IAppLock);
      di.registerSingleton(IKubVault, { get: () => null });
      di.registerSingleton(ICurrentUserRepository, {
        isInsider: async () => false,
      } as ICurrentUserRepository);
      di.registerSingleton(CardsSettingsToken, {
        trueId: { prod: service, insider: service },
        cmsgBaseUrl: { prod: '', insider: '' },
        videoCallPage: 'https://calls.test/',
      });
    },
  });
  // Only records where the page wants to go, so the next screen never opens.
  const push = vi.spyOn(navigator, 'pushTyped').mockResolvedValue(undefined);
  await tap(screen.getByRole('button', { name: 'Continue' }));
  // The return address is read from the page the tab was opened with, so the call ends by the
  // address the code itself gave out. If no tab was asked for, the empty address makes `new URL`
  // throw here.
  const [page] = openTab.mock.lastCall ?? [];
  const returnUrl = new URL(page ?? '').searchParams.get('returnUrl');
  return {
    navigator,
    push,
    holders: () => holders,
    end: (code: number) => passToWaitingTab(`${returnUrl}?result=${code}`),
  };
}

test('the app stays open while the call lasts, and can lock again when it has ended', async () => {
  const { push, holders, end } = await call({ closed: false });
  expect(holders()).toBe(1);
  await act(() => end(600));
  // The lock is given back before the next screen is pushed, so once the push is seen the count
  // must already be 0.
  await vi.waitFor(() => expect(push).toHaveBeenCalledExactlyOnceWith(CardsScreens.KycAgentBusyScreen));
  expect(holders()).toBe(0);
});

// The end comes after `time` milliseconds in which the tab looked closed. In view, 10 seconds are
// still waited through but 16 are not, so the 601 comes too late and the error screen shows. Out
// of view, even 50 seconds are not too long.
test.each([
  ['that an agent held', 'visible', 10_000, CardsScreens.KycWaitingScreen],
  ['that an agent held, on a slow way', 'hidden', 50_000, CardsScreens.KycWaitingScreen],
  ['that broke off', 'visible', 16_000, CardsScreens.KycErrorScreen],
] as const)(
  'a tab counts as closed while the app loads there: whoever comes back from a call %s reads so',
  async (_, visibility, time, screenOfEnd) => {
    vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(visibility);
    // Only intervals are faked, and before the call begins, so that those it sets run on the fake
    // clock.
    vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
    const { push, end } = await call({ closed: true });
    await act(() => vi.advanceTimersByTimeAsync(time));
    await act(() => end(601));
    // `vi.waitFor` moves a fake clock on with each try, so the real one has to be back first.
    vi.useRealTimers();
    await vi.waitFor(() => expect(push).toHaveBeenCalledOnce());
    expect(push.mock.lastCall?.[0]).toBe(screenOfEnd);
  },
);

test('the app can lock again when the browser has opened no call', async () => {
  // `window.open` gives null when the browser blocks the tab. No end is passed in: the page has to
  // notice by itself.
  const { push, holders } = await call(null);
  expect(push).toHaveBeenCalledExactlyOnceWith(CardsScreens.KycErrorScreen);
  expect(holders()).toBe(0);
});

test('the app can lock again when the customer turns away from the call', async () => {
  const { navigator, holders } = await call({ closed: false });
  // The call has no end here, so leaving the page alone has to let go of the lock.
  await act(async () => navigator.pop());
  expect(holders()).toBe(0);
});
