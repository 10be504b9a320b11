/*
 * Checks what happens around a failure: what analytics are told by AdvancedRetryContainer, and how
 * BlockBoundary holds an error in. The first test puts a real tracking service over mocked calls,
 * so the event names and labels are checked as they would be sent. The second breaks one of two
 * blocks and then mends it.
 */
import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { ErrorObserver } from 'sarvo_core';
import { SarvoTrackingService, SarvoTrackingServiceToken } from 'sarvo_shared_core';
import { expect, test, vi } from 'vitest';
import { openScreen, tap } from '../testing/openScreen.tsx';
import { AdvancedRetryContainer } from './AdvancedRetryContainer.tsx';
import { BlockBoundary } from './BlockBoundary.tsx';

test('a failed screen is counted once, and trying again before it happens', async () => {
  const trackEvent = vi.fn();
  const tracking = new SarvoTrackingService({
    trackEvent,
    trackScreenEvent: vi.fn(),
    setUser: vi.fn(),
    trackInstallReferrer: vi.fn(),
    trackCampaignFromUrl: vi.fn(),
  });
  // Checked at the moment of the call: the view and the reload click make two. Were the click told
  // after the retry, there would be one.
  const onRetry = vi.fn(() => expect(trackEvent).toHaveBeenCalledTimes(2));
  // All three flags are on at once, where the error wins over the progress. The name has a
  // capital, a space and a mark to show how it is turned into "card_detail".
  const state = { isLoading: true, isLoaded: true, isError: true, onRetry, screenName: 'Card Detail!' };
  await openScreen(<AdvancedRetryContainer {...state}>{null}</AdvancedRetryContainer>, {
    register: (locator) => locator.registerSingleton(SarvoTrackingServiceToken, tracking),
  });
  // Lets pending work finish, so that a second view event would be in the list below.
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

test('a block that can’t be drawn leaves the others, and can be drawn again', async () => {
  // React logs an error that a boundary caught; this keeps it out of the test's output.
  vi.spyOn(console, 'error').mockReturnValue();
  const reported = vi.spyOn(ErrorObserver, 'onError').mockReturnValue();
  // Read on each draw, so the test can mend the block from outside.
  let isBroken = true;
  const Offer = () => {
    if (isBroken) throw new TypeError('rate of undefined');
    return <Text>Offer</Text>;
  };
  await openScreen(
    [Offer, () => <Text>Loans</Text>].map((Block, index) => (
      <BlockBoundary key={index}>
        <Block />
      </BlockBoundary>
    )),
  );
  // getByText throws when nothing is found, which makes it a check by itself.
  screen.getByText('Loans');
  expect(reported).toHaveBeenCalledOnce();
  // Has to come before the tap, which draws the block again at once.
  isBroken = false;
  await tap(screen.getByRole('button', { name: 'Tải lại' }));
  screen.getByText('Offer');
});
