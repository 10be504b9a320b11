import type { EventTrackingService, GlobalTrackingProperties } from 'sarvo_shared_core';
import { expect, test, vi } from 'vitest';
import { TiroLoanSharedTrackingService } from './TiroLoanSharedTrackingService.ts';

test('the same camera is asked for by an application and, while there is one, by a signature', () => {
  const trackEvent = vi.fn<EventTrackingService['trackEvent']>();
  const channels: Partial<EventTrackingService> = { trackEvent };
  const properties: GlobalTrackingProperties = {};
  const tracking = new TiroLoanSharedTrackingService(channels as EventTrackingService, properties);
  tracking.trackCameraPermission('idCard');
  tracking.trackCameraPermission('selfie');
  const end = tracking.beginSignature();
  tracking.trackCameraPermission('idCard');
  end();
  tracking.trackCameraPermission('selfie');
  expect(trackEvent.mock.calls.map(([, { label1 }]) => label1)).toEqual([
    'loan_origination_id_card_page_permissions',
    'loan_origination_selfie_page',
    'popup_camera_permissions',
    'loan_origination_selfie_page',
  ]);
});
