import { firstValueFrom } from 'rxjs';
import { expect, test } from 'vitest';
import { testClient, testRequest } from '../testing/testClient.ts';
import { testFlags } from '../testing/testFlags.ts';
import { FFInterceptor } from './FFInterceptor.ts';
import { HttpInspector } from './HttpInspector.ts';

const settled = () => new Promise((resolve) => setTimeout(resolve));

test('traffic is recorded only while a flag is known to allow it', async () => {
  const inspector = new HttpInspector();
  const flags = testFlags({ 'tiro.enable_workflow_diagnostic_logs': '' });
  const { client, use } = testClient(() => ({ status: 201 }));
  use(new FFInterceptor(inspector, flags.repository));
  const recorded = () => firstValueFrom(inspector.exchanges);

  await client.send(testRequest());
  expect(await recorded()).toEqual([]);

  flags.change({ 'tiro.enable_workflow_diagnostic_logs': '' });
  await settled();
  await client.send(testRequest());
  expect(await recorded()).toMatchObject([{ method: 'GET', endpoint: '/loans', response: { status: 201 } }]);

  flags.change({});
  await settled();
  expect(await recorded()).toEqual([]);
});

test('what a developer reads holds no secrets', async () => {
  const inspector = new HttpInspector();
  const request = inspector.recordRequest(
    testRequest({
      method: 'POST',
      headers: { authorization: 'Bearer secret' },
      body: {
        kind: 'json',
        value: { pin: 'secret', otp_code: 'secret', recipient: 'secret', username: 'secret', amount: 5 },
      },
    }),
  );
  inspector.recordReply({
    request,
    status: 200,
    headers: {},
    body: { access_token: 'secret', user: { phoneNumber: 'secret' } },
  });
  const [exchange] = await firstValueFrom(inspector.exchanges);
  expect(exchange?.request.body).toMatchObject({ pin: '***', amount: 5 });
  expect(JSON.stringify(exchange)).not.toContain('secret');
});
