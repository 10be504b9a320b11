/*
 * Checks which user properties TiroTrackingService adds to events, and that
 * StartupMeasurementService reports one timing through it. The helper open() builds the service on
 * a recorder with fixed answers about the user; the tests then compare the last recorded event
 * with the shared defaults and what that event adds.
 */
import { CurrentUser, type SignOnStatus } from 'sarvo_shared_core';
import { recordingEvents } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { StartupMeasurementService } from './StartupMeasurementService.ts';
import { TiroTrackingService } from './TiroTrackingService.ts';

/**
 * Without a signOnState there is no current user, and only "client" makes an existing customer.
 */
function open(signOnState?: SignOnStatus, isInsider = false) {
  const { events, sent } = recordingEvents();
  const tracking = new TiroTrackingService({
    events,
    currentUser: {
      isInsider: async () => isInsider,
      getCurrentUser: async () => signOnState && CurrentUser({ signOnState }),
    },
    identity: { isExistingUser: async () => signOnState === 'client' },
  });
  // Looks at the newest event when called, so it can be used again after each one.
  const last = () => {
    const { name, properties, userProperty } = sent.at(-1) ?? {};
    return [name, properties?.action, properties?.label1, userProperty];
  };
  return { tracking, sent, last };
}

/**
 * toEqual fails on an extra key with a value, so the expected objects must name all that is sent.
 */
const defaults = {
  Prop_clientid: '',
  Prop_userid: '',
  Prop_journey_type: 'TIRO',
  Prop_property_type: 'app_tiro',
  Prop_epoch_timestamp: expect.stringMatching(/^\d+$/),
};

test('events of the home screen and feedback tell who the customer is, and nothing that is empty', async () => {
  const { tracking, last } = open();
  await tracking.trackHomeDashboardEvent({ event: 'homeDashboardView', action: 'view', label: 'x' });
  const user = { cd_isprod: '1', cd_signon_status: 'anonymous' };
  expect(last()).toEqual(['home_dashboard', 'view', 'x', { ...defaults, ...user }]);

  // The empty negative text must leave no key behind, while the other two appear under their "cd_"
  // names.
  const feedback = { feedbackId: '5', negativeFeedbackText: '', featureFeedbackText: 'good' };
  await tracking.trackFeedbackEvent({ category: 'feedback', action: 'enter', label: 'x', ...feedback });
  const told = { cd_feedback_id: '5', cd_feature_feedback_text: 'good' };
  expect(last()).toEqual(['feedback', 'enter', 'x', { ...defaults, ...user, ...told }]);
});

test('an employee who is a customer is told as both', async () => {
  const { tracking, last } = open('client', true);
  await tracking.trackVasEvent({ category: 'vas', action: 'click', label: 'x' });
  // The loan type is expected here even though it is empty, unlike the blank feedback text above.
  const user = { cd_isprod: '0', Prop_user_type: 'existing_user', cd_loan_type: '' };
  expect(last()).toEqual(['vas', 'click', 'x', { ...defaults, ...user }]);
});

test('the first screen ends the measured start', () => {
  const { tracking, sent, last } = open();
  const measurement = new StartupMeasurementService(tracking);
  // The clock gives 100 at the start and 1350.7 at the first stop: 1250.7 milliseconds, rounded
  // down to "1250".
  vi.spyOn(performance, 'now').mockReturnValueOnce(100).mockReturnValueOnce(1350.7);
  measurement.startMeasure();
  measurement.stopMeasure('lockScreen');
  // This stop returns before it reads the clock or sends anything, so "lockScreen" remains the
  // last event.
  measurement.stopMeasure('mainScreen');
  // Nothing is awaited before this, so the event must be recorded by the time stopMeasure returns.
  expect(last()).toEqual(['startup_measurement', 'lockScreen', '1250', defaults]);
  expect(sent).toHaveLength(1);
});
