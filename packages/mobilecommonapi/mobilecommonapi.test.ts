/*
 * Sends calls of both API tables through a real HTTP client whose transport is a mock, then
 * compares the requests that reached it. This covers how arguments become path, query and JSON
 * body, and how a reply is read.
 */
import { ChainHttpClient, type HttpRequest, type JsonValue } from 'sarvo_http';
import { epochMilliseconds } from 'sarvo_shared_core';
import { expect, test, vi } from 'vitest';
import { MessagingApi, OTPv2Api } from './index.ts';

/**
 * Every request gets the same answer. `received` gives the latest request only, so a test with two
 * calls sees the second.
 */
function backEnd(body: JsonValue, status = 200) {
  const transport = vi.fn(async (request: HttpRequest) => ({ request, status, headers: {}, body }));
  const client = new ChainHttpClient({ baseUrl: 'https://mc.test/', headers: {}, timeouts: {} }, transport);
  return { client, received: () => transport.mock.lastCall?.[0] };
}

test('a code is asked for with every field, those without a value as null', async () => {
  const { client, received } = backEnd({ sessionId: 's', validTo: '2026-07-01T10:00:00Z' });
  const reply = await OTPv2Api.over(client).commonOtpV2GeneratePost({
    body: { recipient: '0912345678', recipientType: 'phoneNumber' },
  });
  expect(received()?.body).toEqual({
    kind: 'json',
    value: { recipient: '0912345678', recipientType: 'phoneNumber', otpType: null },
  });
  // Months count from 0 in `Date.UTC`, so 6 is July.
  expect(reply.validTo && epochMilliseconds(reply.validTo)).toBe(Date.UTC(2026, 6, 1, 10));
  expect(reply.lockedUntil).toBeUndefined();
});

test('a push token that the back-end no longer knows counts as removed', async () => {
  const { client, received } = backEnd('', 401);
  const api = MessagingApi.over(client);
  // Listing 401 as accepted lets both deletions below resolve although the back-end answers with
  // it.
  const options = { accepts: [204, 401] };
  await api.commonNotificationsMessagingTokenDeletePost(
    { body: { deviceMessagingToken: 't', encoded: true } },
    options,
  );
  // The slash is escaped as %2F, so the token stays a single path segment.
  await api.commonNotificationsMessagingTokenTokenDelete({ token: 'a/b' }, options);
  expect(received()).toMatchObject({
    method: 'DELETE',
    path: '/common/notifications/messaging-token/a%2Fb',
  });
});

test('a test push is sent with the texts that were given', async () => {
  const { client, received } = backEnd('');
  await MessagingApi.over(client).commonNotificationsTestNotifyPost({ title: 'Hi', body: { deeplink: 'x' } });
  // `message` was left out, and the query has no pair for it, whereas an absent body field is sent
  // as null.
  expect(received()).toMatchObject({
    query: [['title', 'Hi']],
    body: { kind: 'json', value: { deeplink: 'x' } },
  });
});
