/*
 * Checks that a search shows its answers while the topics are still on their way, and that
 * searching does not ask for those topics again.
 */
import { fireEvent, screen } from '@testing-library/react';
import { testClient } from 'sarvo_http/testing';
import { openScreen } from 'sarvo_ui_components/testing';
import { DocumentV2Api } from 'selfcareapi/contentDocuments';
import { EnumerationsApi } from 'selfcareapi/enumerations';
import { UserV2Api } from 'selfcareapi/userProfiles';
import { recordTracking } from 'tiro_tracking/testing';
import { expect, test } from 'vitest';
import { FaqSearchScreen } from './FaqSearchScreen.tsx';

test('answers are there though their topics are not, which are asked for once', async () => {
  // A request with a search gets one question named after it. The others get a promise that never
  // settles, which holds the topics back for the whole test.
  const { client, backEnd } = testClient(({ query }) => {
    const search = Object.fromEntries(query).search;
    return search
      ? { body: { items: [{ id: search, localizedTitle: `About ${search}` }] } }
      : new Promise(() => {});
  });
  await openScreen(<FaqSearchScreen />, {
    register: (di) => {
      recordTracking(di);
      // The three APIs share one client, so the mock counts the requests of them all.
      for (const api of [DocumentV2Api, EnumerationsApi, UserV2Api] as const)
        di.registerSingleton(api as typeof DocumentV2Api, api.over(client) as never);
    },
  });
  // Taken after opening, so the requests made by then don't count. Two searches may add exactly
  // two; asking for the topics once more would raise the number.
  const asked = backEnd.mock.calls.length;
  for (const search of ['loan', 'card']) {
    fireEvent.change(screen.getByRole('textbox'), { target: { value: search } });
    // The field waits 1000 ms after typing, which is as long as findByText waits by default, hence
    // the longer timeout.
    await screen.findByText(`About ${search}`, {}, { timeout: 5000 });
  }
  expect(backEnd.mock.calls.length - asked).toBe(2);
});
