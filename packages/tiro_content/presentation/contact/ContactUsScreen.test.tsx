import { screen } from '@testing-library/react';
import { ok } from 'neverthrow';
import { testClient } from 'sarvo_http/testing';
import { IEnumerationsRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
import { testFlags } from 'sarvo_shared_core/testing';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { CommunicationChannelsApi } from 'selfcareapi/communicationChannels';
import { india, MarketSettings, vietnam } from 'tiro_config';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test, vi } from 'vitest';
import { CurrentContactUsScreen } from './ContactUsScreen.tsx';

const openIn = (market: MarketSettings) =>
  openScreen(<CurrentContactUsScreen />, {
    register(di) {
      const { client } = testClient(() => ({ body: { items: [] } }));
      const flags = testFlags({ us_57284_dynamic_contact_us_page: '' });
      recordTracking(di);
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

test('Vietnam has no such officer', async () => {
  await openIn(vietnam);
  expect(screen.queryByTestId('__grievanceButton__')).toBeNull();
});
