/*
 * Registers a real tracking service on top of recorded events, so tests see what would be sent.
 * Code that asks for `EventTrackingService` directly writes to the same record. Without `user` the
 * customer is a guest; nobody is an insider or existing user.
 */
import type { ServiceLocator } from 'sarvo_core';
import { type CurrentUser, EventTrackingService } from 'sarvo_shared_core';
import { recordingEvents } from 'sarvo_shared_core/testing';
import { TiroTrackingService, TiroTrackingServiceToken } from './infrastructure/TiroTrackingService.ts';

/** For tests of screens: gives what analytics hear of a customer, or of a guest. */
export function recordTracking(locator: ServiceLocator, user?: CurrentUser) {
  const { events, sent } = recordingEvents();
  const currentUser = { isInsider: async () => false, getCurrentUser: async () => user };
  const identity = { isExistingUser: async () => false };
  locator.registerSingleton(EventTrackingService, events);
  locator.registerSingleton(
    TiroTrackingServiceToken,
    new TiroTrackingService({ events, currentUser, identity }),
  );
  return sent;
}
