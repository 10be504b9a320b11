/*
 * Opens the detail screen for a `norvik` service with a real `TiroTrackingService` on top of
 * recorded events, and checks the label and the user property of the one event that comes out.
 */
import { NEVER } from 'rxjs';
import { recordingEvents } from 'sarvo_shared_core/testing';
import { openScreen } from 'sarvo_ui_components/testing';
import { TiroTrackingService, TiroTrackingServiceToken } from 'tiro_tracking';
import { expect, test, vi } from 'vitest';
import type { VasDetailArguments } from '../../domain/LoanScreens.ts';
import { VasDetailScreen } from './VasDetailScreen.tsx';

test('analytics hear what kind of customer looks at the health insurance', async () => {
  const { events, sent } = recordingEvents();
  const tracking = new TiroTrackingService({
    events,
    currentUser: { isInsider: async () => false, getCurrentUser: async () => undefined },
    identity: { isExistingUser: async () => true },
  });
  // Only what this path reads is filled in. `NEVER` emits nothing, so no phase change closes the
  // screen under the test.
  const seen = { journey: { movedOn: NEVER }, service: { type: 'norvik' } } as unknown as VasDetailArguments;
  await openScreen(<VasDetailScreen {...seen} />, {
    register: (locator) => locator.registerSingleton(TiroTrackingServiceToken, tracking),
  });
  // The screen does not await its tracking call, so the event may arrive after `openScreen` is
  // done.
  await vi.waitFor(() => expect(sent).toHaveLength(1));
  expect(sent[0]).toMatchObject({
    name: 'screen_view',
    properties: { action: 'view', label1: 'personal_loan_norvik' },
    userProperty: { cd_isprod: '1', Prop_user_type: 'existing_user', cd_loan_type: '' },
  });
});
