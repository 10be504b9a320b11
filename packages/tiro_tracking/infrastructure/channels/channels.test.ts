/*
 * Runs the real channels, built from the Vietnamese settings, against SDKs that only record their
 * calls. openTracking puts them together behind the production tracking service, and each test
 * sends events, screens or users through that and compares the recorded calls. The order in the
 * recordings matters, since it shows both the order of the channels and which of them wait for
 * something first. Sending is asynchronous, so the tests wait before they look.
 */
import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { ok } from 'neverthrow';
import type { GlobalTrackingProperties, IAppsflyerService, TrackedUser } from 'sarvo_shared_core';
import { recordingLogger, settled } from 'sarvo_shared_core/testing';
import type { EventForwarderApi } from 'selfcareapi/events';
import { expect, test, vi } from 'vitest';
import type { EventTrackingOption } from '../../domain/TrackingChannel.ts';
import { vietnamTracking } from '../../markets/vietnam.ts';
import { recordingSdks } from '../../testing/recordingSdks.ts';
import { LateChannels } from '../LateChannels.ts';
import { ProductionEventTrackingService } from '../ProductionEventTrackingService.ts';
import { createChannels } from './createChannels.ts';

/**
 * The social network is missing here; its own test enables it alone.
 */
const phoneChannels = ['firebase', 'crashlytics', 'googleAnalytics360', 'sas360', 'appsflyer'] as const;
const user: TrackedUser = {
  isExistingUser: true,
  isInsider: false,
  userId: 'u-1',
  cuid: '77',
  phoneNumber: '09',
};

/** The app's analytics on a phone that has all SDKs. */
async function openTracking(
  properties: GlobalTrackingProperties = {},
  enabledChannels: readonly EventTrackingOption[] = phoneChannels,
) {
  const logger = recordingLogger();
  // The SDKs and the attribution recorder below write to the same list, which is why calls to
  // different services can be compared in order.
  const { sdks, calls, recorder } = recordingSdks();
  const channels = await createChannels(
    {
      settings: { ...vietnamTracking, enabledChannels },
      properties,
      logger,
      attribution: recorder<IAppsflyerService>('attribution'),
      platform: {
        getPackageInfo: async () => ({ appName: '', packageName: '', version: '', buildNumber: '' }),
        getUserAgent: async () => '',
        getDeviceId: async () => '',
      },
      flags: { hasFeatureFlag: async () => ok(false) },
      storage: new ReactiveInMemoryStorageProvider(logger),
      forwarderApi: () => ({}) as EventForwarderApi,
      pushTokens: undefined,
    },
    sdks,
  );
  // The channels are already built, so opening does not have to wait for their creation.
  const late = new LateChannels(properties, async () => channels, logger);
  await late.open();
  // Drops what opening the channels recorded. The array is emptied in place, because the recorders
  // go on writing to this same one.
  calls.length = 0;
  const events = new ProductionEventTrackingService(properties, late);
  return { events, calls, names: channels.map(({ name }) => name), logger };
}

test('one event reaches each channel in its own form', async () => {
  const properties: GlobalTrackingProperties = { journeyType: 'VirtualCard', offerId: '5', sessionId: 's-1' };
  const { events, calls, names } = await openTracking(properties);
  // Five options give five channels, though not one each: googleAnalytics360 brings the forwarder
  // along, and crashlytics adds none.
  expect(names).toEqual(['firebase', 'googleAnalytics360', 'forwarder', 'sas360', 'appsflyer']);
  // The campaign of this link is expected again in the later event, for the channels that report
  // it with their dimensions.
  events.trackCampaignFromUrl('https://app.tiro.example/?utm_source=mail&utm_campaign=may');
  // Changes the object that the services already hold. The expected 'u-1' shows that they read it
  // when an event is sent and not when they are built.
  Object.assign(properties, { userId: 'u-1', isInsider: false });
  await settled();
  // Clears the calls that the campaign link itself caused.
  calls.length = 0;

  // Fixes the clock, so that the timestamp is '1700' in every expected call that has one.
  vi.spyOn(Date, 'now').mockReturnValue(1700);
  const event = { category: 'home_dashboard', action: 'view', label1: 'inbox' };
  // The empty id shows how the channels differ: Firebase and Google Analytics 360 replace it with
  // the global 'u-1', while SAS and the attribution service receive it empty.
  const userProperty = { Prop_userid: '', Prop_property_type: 'app_tiro' };
  events.trackEvent('home_dashboard', event, { event: 'homeDashboardView', userProperty });
  await settled();

  // The journey type 'VirtualCard' is reported as 'VCC' and the insider flag as text. The offer id
  // '5' appears in none of the expected calls.
  const global = {
    Prop_userid: 'u-1',
    Prop_journey_type: 'VCC',
    cd_session_id: 's-1',
    cd_user_insider: 'false',
  };
  const stamps = { Prop_epoch_timestamp: '1700', cd_isprod: '0' };
  const campaign = { utm_source: 'mail', utm_campaign: 'may' };
  // The Google Analytics 360 event comes last, although its channel is second, because it waits
  // for getClientId while the others go ahead. DAS001 is the event's code from the table, and
  // Firebase joins category and label1 into its name. The campaign reaches SAS and the attribution
  // service by name and Google Analytics 360 under 16 and 18, but is kept out of Firebase's user
  // properties.
  expect(calls).toEqual([
    ['firebase', 'setUserProperties', { ...global, ...stamps, Prop_property_type: 'app_tiro' }],
    ['firebase', 'logEvent', 'home_dashboard_inbox', event],
    ['ga360', 'getClientId'],
    [
      'sas360',
      'addAppEvent',
      { eventName: 'DAS001', properties: { ...event, ...userProperty, ...stamps, ...campaign } },
    ],
    ['attribution', 'logEvent', 'DAS001', { ...event, ...userProperty, ...stamps, ...campaign }],
    [
      'ga360',
      'trackEvent',
      {
        eventName: 'home_dashboard',
        properties: event,
        userProperty: {
          1: 'ga-1',
          2: 'u-1',
          3: 'VCC',
          4: 'app_tiro',
          5: '1700',
          14: 'false',
          16: 'may',
          18: 'mail',
          19: 's-1',
        },
      },
    ],
  ]);
});

// SAS appears in every case because it does not ask the table. The last case has no event name, so
// the table's row for "undefined" decides for the others.
test.each([
  ['homeDashboardView', ['firebase', 'sas360', 'attribution', 'ga360']],
  ['loanOriginationApplicationFormClick', ['firebase', 'sas360', 'ga360']],
  ['loanOriginationHousingClick', ['sas360']],
  [undefined, ['sas360']],
] as const)('the event %s goes to %s', async (event, expected) => {
  const { events, calls } = await openTracking();
  events.trackEvent('x', {}, { event, userProperty: {} });
  await settled();
  // Keeps the calls that carry an event and leaves out the preparations, such as setUserProperties
  // and getClientId.
  const sent = calls.filter(([, method]) => /logEvent|trackEvent|addAppEvent/.test(method));
  expect(sent.map(([sdk]) => sdk)).toEqual(expected);
});

test('marketing has a tenant for the staff, and is asked for new offers once it knows the customer', async () => {
  const { events, calls } = await openTracking();
  // The second member of staff has to keep the tenant, and the customer after that has to change
  // it.
  for (const isInsider of [true, true, false]) events.setUser({ ...user, isInsider });
  events.setUser({ isExistingUser: false, isInsider: false, userId: '' });
  // The user changes run one after the other in many steps, so the test waits for the very last
  // call instead of a fixed time.
  await vi.waitFor(() => expect(calls.at(-1)?.[1]).toBe('detachIdentity'));
  // Turns each SAS call into text: the method, followed by the appId if its details have one.
  // Calls without an appId are just the method's name.
  const told = calls
    .filter(([sdk]) => sdk === 'sas360')
    .map(([, method, details]) =>
      [method, (details as { appId?: string; eventName?: string })?.appId].join(' ').trim(),
    );
  const identify = ['attachIdentity', 'addAppEvent'];
  const setTenant = (name: string) => [`setTenant ${name}`, 'setPushNotificationChannelId', ...identify];
  // The first user sets a tenant without a shutdown, as none was set before. The second only
  // identifies again. The third shuts down and moves to KUB_PROD. The last has no cuid and is no
  // insider, so the tenant stays and the identity is detached.
  expect(told).toEqual([
    ...setTenant('KUB_TEST'),
    ...identify,
    'shutdown',
    ...setTenant('KUB_PROD'),
    'detachIdentity',
  ]);
});

test('screens are reported under any name, but for those that marketing skips', async () => {
  const { events, calls } = await openTracking();
  // SAS is missing from the result because the market's settings list this screen among the
  // skipped ones.
  events.trackScreenEvent('repayment_for_own_main_screen', {});
  await settled();
  const sent = calls.filter(([, method]) => /log|track|add/.test(method)).map(([sdk]) => sdk);
  // Sorted, so that the test does not depend on the order in which the channels report a screen.
  expect(sent.toSorted()).toEqual(['attribution', 'firebase', 'ga360']);
});

test('the social network hears some events as its own standard ones too', async () => {
  const { events, calls } = await openTracking({}, ['facebook']);
  // This event lets the call pass the channel's switch, while the name user_action_loan_product
  // picks the standard event.
  const event = 'authAccountCreationVerifyCustomerOnContinueClick';
  events.trackEvent('user_action_loan_product', {}, { event, userProperty: {} });
  await settled();
  // The standard event is awaited before the plain one, so the order is fixed.
  expect(calls.map(([, method]) => method)).toEqual(['logViewContent', 'logEvent']);
});
