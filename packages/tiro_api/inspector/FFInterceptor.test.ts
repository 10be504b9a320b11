/*
 * Runs the recorder against a test client that answers from a function, and then reads the list
 * that the inspector holds. The first test drives it through the interceptor and its flags. The
 * other two hook the inspector straight into the client, so that they check what is written down
 * and not when. The replies are filled with the word "secret", so one search through the recorded
 * text shows whether a value slipped through.
 */
import { firstValueFrom } from 'rxjs';
import {
  dateTime,
  decimal,
  defineApi,
  get,
  integer,
  jsonObject,
  listOf,
  model,
  oneOf,
  post,
  raw,
  secret,
  text,
  word,
} from 'sarvo_api';
import { testClient, testRequest } from 'sarvo_http/testing';
import { settled, testFlags } from 'sarvo_shared_core/testing';
import { expect, test } from 'vitest';
import { FFInterceptor } from './FFInterceptor.ts';
import { HttpInspector } from './HttpInspector.ts';

// The flag is there from the start, but the interceptor reads flags when they change and not when
// it is made. So the first request leaves no trace, and the list after the change holds exactly
// one exchange: `toMatchObject` also compares the length of an array.
test('traffic is recorded only while a flag is known to allow it', async () => {
  const inspector = new HttpInspector();
  const flags = testFlags({ 'tiro.enable_workflow_diagnostic_logs': '' });
  const { client, use } = testClient(() => ({ status: 201 }));
  use(new FFInterceptor(inspector, flags.repository));
  const recorded = () => firstValueFrom(inspector.exchanges);

  await client.send(testRequest());
  expect(await recorded()).toEqual([]);

  flags.change({ 'tiro.enable_workflow_diagnostic_logs': '' });
  // The interceptor reads its flags asynchronously and nobody awaits it, so without this pause the
  // next request could pass before the answer is in.
  await settled();
  await client.send(testRequest());
  expect(await recorded()).toMatchObject([{ method: 'GET', response: { status: 201 } }]);

  // Taking the flag away also empties the list, though no further request is sent.
  flags.change({});
  await settled();
  expect(await recorded()).toEqual([]);
});

test('what a developer reads is what the table knows to be harmless', async () => {
  const inspector = new HttpInspector();
  const { client, use } = testClient(() => ({
    headers: { 'set-cookie': 'secret' },
    body: {
      status: 'active',
      holder: 'secret',
      dateOfBirth: '1990-01-01T00:00:00',
      cards: [
        { kind: 'gold', number: 'secret' },
        { kind: 'secret', number: '' },
      ],
      amount: 'secret',
      unknown: 'secret',
      form: { secret: 'secret' },
    },
  }));
  // `recordRequest` gives back a copy that carries the exchange's id. The client must go on with
  // that copy, or the reply would find no exchange to complete.
  use({
    onRequest: (it) => inspector.recordRequest(it),
    onResponse: (it) => inspector.recordReply(it) ?? it,
  });
  const Card = model({ kind: oneOf('gold', 'silver'), number: text });
  // The kinds of field decide what is shown: `word` and `integer` let "active", "VND" and 2
  // through, while `text` and `secret` hide what they hold.
  const api = defineApi('CardsApi', 'tiro_api_zud', {
    list: post('/people/{id}/cards', {
      query: { page: integer, phone: text },
      body: model({ pin: text, currency: word }),
      reply: raw(
        model({
          status: word,
          holder: text,
          dateOfBirth: secret(dateTime),
          cards: listOf(Card),
          amount: decimal,
          form: jsonObject,
        }),
      ),
    }),
  });
  await api
    .over(client)
    .list({ id: 'secret', page: 2, phone: 'secret', body: { pin: 'secret', currency: 'VND' } });
  const [exchange] = await firstValueFrom(inspector.exchanges);
  // A choice is shown when it is one of those listed: "gold" stays, but the unlisted "secret" is
  // hidden. The endpoint keeps `{id}` in place of the value sent.
  expect(exchange).toMatchObject({
    endpoint: '/people/{id}/cards',
    request: { query: { page: 2, phone: '***' }, body: { pin: '***', currency: 'VND' } },
    response: {
      headers: { 'set-cookie': '***' },
      body: {
        status: 'active',
        holder: '***',
        dateOfBirth: '***',
        cards: [
          { kind: 'gold', number: '***' },
          { kind: '***', number: null },
        ],
        amount: '***',
        form: 'an object of 1',
      },
    },
  });
  // `toMatchObject` passes over fields it doesn't name, such as `unknown`, so this search is what
  // proves that they don't leak.
  expect(JSON.stringify(exchange)).not.toContain('secret');
});

// `idNumber` is a `word`, which a good reply would show. With status 422 just the number of fields
// is told.
test('of a refusal, and of what no table describes, nobody reads more than the shape', async () => {
  const inspector = new HttpInspector();
  const { client, use } = testClient(() => ({ status: 422, body: { idNumber: 'secret' } }));
  use({ onRequest: (it) => inspector.recordRequest(it), onError: (it) => inspector.recordError(it) ?? it });
  const api = defineApi('CardsApi', 'tiro_api_zud', {
    get: get('/cards', { reply: model({ idNumber: word }) }),
  });
  await api
    .over(client)
    .get()
    .catch(() => {});
  // With no disclosure the inspector has no template to name, so the real path, which holds the
  // secret, must not turn up in the exchange.
  await client.send(testRequest({ path: '/people/secret', disclosure: undefined })).catch(() => {});
  const exchanges = await firstValueFrom(inspector.exchanges);
  // The latest comes first, so index 1 is the call to `/cards` and index 0 the request without a
  // disclosure.
  expect(exchanges[1]?.response).toMatchObject({ status: 422, body: 'an object of 1' });
  expect(JSON.stringify(exchanges)).not.toContain('secret');
});
