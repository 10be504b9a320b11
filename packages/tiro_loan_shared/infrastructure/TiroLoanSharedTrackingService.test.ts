/*
 * Checks that tracking follows the journey opened last while journeys are named and closed in any
 * order. OpenJourneys and the tracking service get the same properties object: the first changes
 * it, the second reads it at each event.
 */
import type { EventTrackingService, GlobalTrackingProperties } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { OpenJourneys } from '../application/OpenJourneys.ts';
import { signatureJourney, TiroLoanSharedTrackingService } from './TiroLoanSharedTrackingService.ts';

test('events belong to the journey on top, whichever ends first', () => {
  const trackEvent = vi.fn<EventTrackingService['trackEvent']>();
  const channels: Partial<EventTrackingService> = { trackEvent };
  const properties: GlobalTrackingProperties = { journeyType: 'SCORING' };
  const journeys = new OpenJourneys({ logger: recordingLogger(), trackingProperties: properties });
  const tracking = new TiroLoanSharedTrackingService(channels as EventTrackingService, properties);
  // Sends an event and returns the journey type with the label that went out, so each call shows
  // the state at that moment.
  const heard = () => {
    tracking.trackCameraPermission('selfie');
    return [properties.journeyType, trackEvent.mock.lastCall?.[1].label1];
  };
  const loan = (journeyType: string) => [journeyType, 'loan_origination_selfie_page'];
  const signature = [signatureJourney, 'popup_camera_permissions'];

  const scoring = journeys.open([]);
  expect(heard()).toEqual(loan('SCORING'));
  const contract = journeys.open([]);
  journeys.name(contract, { journeyType: signatureJourney });
  expect(heard()).toEqual(signature);
  const further = journeys.open([]);
  journeys.name(further, { journeyType: 'ACL' });
  // This journey lies below the top one, so its contract number must not show yet.
  journeys.name(contract, { contractNumber: '1' });
  expect([heard(), properties.contractNumber]).toEqual([loan('ACL'), undefined]);
  journeys.close(further);
  // Closing a journey underneath leaves the top one in force, and the number given to it earlier
  // now appears.
  journeys.close(scoring);
  expect([heard(), properties.contractNumber]).toEqual([signature, '1']);
  journeys.close(contract);
  // With no journey left open, the type is "TIRO".
  expect(heard()).toEqual(loan('TIRO'));
});
