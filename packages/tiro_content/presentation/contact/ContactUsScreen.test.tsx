/*
 * Opens the contact screens with the settings of a chosen market and checks what that market's
 * customers are offered, where their taps lead and what analytics hear. Navigation and launching
 * are replaced by spies, so the tests look at the requested target without leaving the screen.
 */
import { act, screen } from '@testing-library/react';
import { KubPlatform } from 'kub_platform';
import { ok } from 'neverthrow';
import { testClient } from 'sarvo_http/testing';
import { IEnumerationsRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
import { testFlags } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { CommunicationChannelsApi } from 'selfcareapi/communicationChannels';
import { india, indonesia, MarketSettings, vietnam } from 'tiro_config';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test, vi } from 'vitest';
import { CurrentContactUsScreen } from './ContactUsScreen.tsx';
import { GrievanceOfficerScreen } from './GrievanceOfficerScreen.tsx';

/**
 * Replaced at each opening by the list that the new recorder returns, so a test sees only its own
 * events. Read it after openIn.
 */
let sent: ReturnType<typeof recordTracking> = [];

/**
 * Shows the contact screen unless given another one, and returns the navigator for tests to spy on
 * or go back with.
 */
const openIn = (market: MarketSettings, shown = <CurrentContactUsScreen />) =>
  openScreen(shown, {
    isSecond: true,
    register(di) {
      const { client } = testClient(() => ({ body: { items: [] } }));
      const flags = testFlags({ us_57284_dynamic_contact_us_page: '' });
      sent = recordTracking(di);
      di.registerSingleton(MarketSettings, market);
      di.registerSingleton(IFeatureFlagRepository, flags.repository);
      di.registerSingleton(CommunicationChannelsApi, CommunicationChannelsApi.over(client));
      di.registerSingleton(IEnumerationsRepository, {
        getCommunicationChannels: async () => ok({}),
      } as never);
    },
  });

test('customers whom nobody could help find the officer, where the lender has named one', async () => {
  const navigator = await openIn(india);
  const opened = vi.spyOn(navigator, 'pushTyped').mockResolvedValue(undefined);
  await tap(screen.getByTestId('__grievanceButton__'));
  expect(opened.mock.lastCall?.[0]).toMatchObject({ screen: 'GrievanceOfficerScreen' });
});

// The pattern asks for a web address, which a browser can open, and for the space in New Delhi
// encoded as %20.
test("the officer's address opens on a map, in browsers too", async () => {
  const opened = vi.spyOn(KubPlatform, 'launchUrl').mockResolvedValue(true);
  await openIn(india, <GrievanceOfficerScreen />);
  await tap(screen.getByTestId('__grievance_home_outline__'));
  expect(opened.mock.lastCall?.[0]).toMatch(/^https:.*New%20Delhi/);
});

// The whole list is compared, so order and number both count: the view, one click on the help
// centre, then Back. The button lies inside a card that is tappable with the same handler, and a
// tap on it must still be reported once.
test('where the lender wishes it, the help centre is offered first; analytics hear of that, and of Back', async () => {
  const navigator = await openIn(indonesia);
  const opened = vi.spyOn(navigator, 'pushTyped').mockResolvedValue(undefined);
  await tap(screen.getByTestId('__helpCenterCardButton__'));
  expect(opened.mock.lastCall?.[0]).toMatchObject({ screen: 'FaqMenuScreen' });
  await act(async () => void navigator.maybePop());
  expect(sent.map(({ properties }) => properties.label1)).toEqual(['contact_us', 'help_center', 'go_back']);
});

// queryByTestId gives null for what isn't there, where getByTestId would throw before the
// expectation.
test('Vietnam has neither', async () => {
  await openIn(vietnam);
  expect(screen.queryByTestId('__grievanceButton__')).toBeNull();
  expect(screen.queryByTestId('__helpCenterCard__')).toBeNull();
});
