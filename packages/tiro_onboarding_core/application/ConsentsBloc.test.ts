/*
 * Drives a real ConsentsBloc against a faked permission service and a real tracking service whose
 * events are recorded. setUp keeps two records, the requests in log and the analytics in sent, and
 * a log entry notes how many events were out by then, which ties the two orders together. One test
 * runs two permissions to the end, the other closes the bloc early.
 */
import type { Permission, PermissionStatus } from 'kub_platform';
import { SarvoTrackingService } from 'sarvo_shared_core';
import { recordingEvents, settled } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { ConsentsBloc, ConsentsEvent } from './ConsentsBloc.ts';

function setUp(answers: Partial<Record<Permission, PermissionStatus>>) {
  const { events, sent } = recordingEvents();
  const log: string[] = [];
  const bloc = new ConsentsBloc(
    {
      getCommunicationsPermissions: () => ['notification', 'contacts'],
      request: async (permission) => {
        // The count is read at the moment of the request: notification sees 1, since its dialog
        // event is already out, and contacts sees 2, since it has no events of its own.
        log.push(`ask ${permission} after ${sent.length} events`);
        return answers[permission] ?? 'denied';
      },
    },
    new SarvoTrackingService(events, { Prop_journey_type: 'TIRO' }),
  );
  const finished = () =>
    new Promise<void>((resolve) => {
      bloc.transitions.subscribe(({ next }) => next.status === 'finished' && resolve());
    });
  return { bloc, sent, log, finished };
}

test('permissions are asked for one after another, and analytics hears of dialog and answer', async () => {
  const { bloc, sent, log, finished } = setUp({ notification: 'granted' });
  bloc.add(ConsentsEvent.startAskingForCommunication());
  await finished();
  expect(log).toEqual(['ask notification after 1 events', 'ask contacts after 2 events']);
  expect(sent.map(({ properties }) => Object.values(properties).join(' '))).toEqual([
    'overlay_impression view app_permission_notification',
    'onboarding_app_permission_notification click permission_user_notification_allow',
  ]);
  expect(sent[0]).toMatchObject({
    name: 'overlay_impression',
    userProperty: { Prop_journey_type: 'TIRO' },
  });
});

test('a location that is only sometimes allowed counts as denied, also when the screen has left', async () => {
  const { bloc, sent, log } = setUp({ location: 'limited' });
  bloc.add(ConsentsEvent.startAskingForLocation());
  // Closed before the answer is handled, so the event checked below must come from a handler that
  // outlives the close.
  bloc.close();
  await settled();
  expect(log).toHaveLength(1);
  expect(sent.at(-1)?.properties.label1).toBe('permission_user_location_deny');
});
