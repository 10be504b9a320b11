/*
 * Runs MessagingRepository against a test client that answers every request with one chosen
 * status. What goes to the back-end gathers in `calls` and what goes to analytics in `told`, so
 * each test opens a repository, calls it and compares these lists, order included.
 */
import { MessagingApi } from 'mobilecommonapi';
import { testClient } from 'sarvo_http/testing';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { MessagingRepository } from './MessagingRepository.ts';

function open({ isEncoded = false, status = 204 } = {}) {
  const calls: unknown[] = [];
  const told: unknown[] = [];
  const { client } = testClient(({ path, body }) => {
    // Keeps the last part of the path and the JSON body; a request without a JSON body would leave
    // undefined or false in its place.
    calls.push([path.split('/').at(-1), body?.kind === 'json' && body.value]);
    return { status };
  });
  const repository = new MessagingRepository({
    api: MessagingApi.over(client),
    platform: { getDeviceId: async () => 'phone-1' },
    permissions: { getStatus: async () => 'permanentlyDenied' },
    flags: { isEnabledCached: () => isEncoded },
    tracking: {
      trackAnalyticsEvent: ({ action, label, userPropertyMap }) =>
        void told.push([action, label, userPropertyMap?.is_push_token_encoded]),
    },
    logger: recordingLogger(),
  });
  return { repository, calls, told };
}

// The token has five letters but seven bytes in UTF-8, as ö (c3b6) and é (c3a9) take two each: 74
// c3b6 6b c3a9 6e. Removal must send the same form as registration, but no device id.
test('a token is registered and removed in the form that the back-end wants', async () => {
  const { repository, calls } = open({ isEncoded: true });
  await repository.register('tökén');
  await repository.remove('tökén');
  const address = { deviceMessagingToken: '74c3b66bc3a96e', encoded: true };
  expect(calls).toEqual([
    ['messaging-token', { ...address, deviceId: 'phone-1' }],
    ['delete', address],
  ]);
});

// The attempt is tracked before the call, so a refusal leaves two events. The error still reaches
// the caller after it is tracked.
test('analytics hear how a registration went', async () => {
  const refused = open({ status: 500 });
  await expect(refused.repository.register('a')).rejects.toThrow();
  expect(refused.told).toEqual([
    ['registration', 'register_token', 'false'],
    ['registration_response', '500', 'false'],
  ]);
  const taken = open();
  await taken.repository.register('a');
  expect(taken.told.at(-1)).toEqual(['registration_success', '', 'false']);
});

// The status 'permanentlyDenied' contains "denied", which is what turns the report from
// 'delivered' into 'error'.
test('a message that the customer is not shown is reported as such', async () => {
  const { repository, calls } = open();
  await repository.reportDelivery('m1');
  expect(calls).toEqual([['push-notification-status', { messageId: 'm1', status: 'error' }]]);
});
