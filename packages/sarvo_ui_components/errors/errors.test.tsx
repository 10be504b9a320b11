import { act, screen } from '@testing-library/react';
import { SarvoTrackingService, SarvoTrackingServiceToken } from 'sarvo_shared_core';
import { expect, test, vi } from 'vitest';
import { openScreen, tap } from '../testing/openScreen.tsx';
import { AdvancedRetryContainer } from './AdvancedRetryContainer.tsx';

test('a failed screen is counted once, and trying again before it happens', async () => {
  const trackEvent = vi.fn();
  const tracking = new SarvoTrackingService({
    trackEvent,
    trackScreenEvent: vi.fn(),
    setUser: vi.fn(),
    trackInstallReferrer: vi.fn(),
    trackCampaignFromUrl: vi.fn(),
  });
  const onRetry = vi.fn(() => expect(trackEvent).toHaveBeenCalledTimes(2));
  const state = { isLoading: true, isLoaded: true, isError: true, onRetry, screenName: 'Card Detail!' };
  await openScreen(<AdvancedRetryContainer {...state}>{null}</AdvancedRetryContainer>, {
    register: (locator) => locator.registerSingleton(SarvoTrackingServiceToken, tracking),
  });
  await act(async () => {});
  expect(trackEvent.mock.calls).toEqual([
    [
      'error_view',
      { category: 'error_view', action: 'view', label1: 'error_card_detail' },
      expect.anything(),
    ],
  ]);
  await tap(screen.getByRole('button'));
  expect(onRetry).toHaveBeenCalledOnce();
  expect(trackEvent.mock.lastCall?.[1]).toMatchObject({ action: 'click', label1: 'reload_card_detail' });
});
