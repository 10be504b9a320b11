/*
 * Takes an error report from recorded HTTP exchanges to the upload call and checks what it
 * contains and how a failed upload is reported. A real inspector and repository run against
 * stubbed services, so the content checked is what would be posted.
 */
import { IPlatformService } from 'kub_platform';
import { IIdentityRepository } from 'sarvo_auth';
import { ServiceLocator } from 'sarvo_core';
import { HttpError } from 'sarvo_http';
import { CurrentUser, ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { DiagnosticsApi } from 'selfcareapi/diagnostics';
import { HttpInspector, HttpInspectorToken } from 'tiro_api';
import { expect, test, vi } from 'vitest';
import { diagnosticsRepository } from './diagnosticsRepository.ts';

/**
 * Every secret in it has the value 'pa55', so one text search can find a leak of any of them. Its
 * disclosure names the one body field that may be shown.
 */
const request = {
  method: 'POST',
  baseUrl: 'https://id.test/',
  path: 'connect/token',
  query: [],
  headers: { 'x-zud': 'identity_api_zud', authorization: 'Bearer pa55' },
  body: { kind: 'form', fields: { grant_type: 'password', password: 'pa55', client_secret: 'pa55' } },
  responseType: 'json',
  timeouts: {},
  extra: {},
  disclosure: { path: '/connect/token', body: () => ({ grant_type: 'password' }) },
} as const;

function open() {
  const inspector = new HttpInspector();
  const diagnosticsLogPost = vi.fn<DiagnosticsApi['diagnosticsLogPost']>(async () => {});
  const di = new ServiceLocator();
  di.registerSingleton(Logger, recordingLogger());
  di.registerSingleton(HttpInspectorToken, inspector);
  di.registerSingleton(DiagnosticsApi, { diagnosticsLogPost });
  di.registerSingleton(IPlatformService, {
    getPackageInfo: async () => ({ appName: '', packageName: '', version: '3.14.0', buildNumber: '1402' }),
    getDeviceId: async () => 'phone-1',
  } as IPlatformService);
  di.registerSingleton(IIdentityRepository, { userCuid: async () => '77' } as IIdentityRepository);
  di.registerSingleton(ICurrentUserRepository, {
    getCurrentUser: async () => CurrentUser({ id: 'u-1', username: 'nam' }),
  } as ICurrentUserRepository);
  // Comes after the registrations, because the repository looks up its services as soon as it is
  // created.
  const diagnostics = diagnosticsRepository(di);
  // Unwrapping throws if the report could not be collected, so a result from here tells of the
  // upload alone.
  const report = async () => diagnostics.sendLogs((await diagnostics.getLogs())._unsafeUnwrap());
  return { inspector, diagnosticsLogPost, report };
}

test('an error report tells of the last thirty requests, without their secrets', async () => {
  const { inspector, diagnosticsLogPost, report: send } = open();
  for (let index = 0; index < 45; index++)
    inspector.recordRequest({ ...request, disclosure: { path: `/call/${index}` } });
  // Recorded last and in full, so it must end up as the report's last call.
  const last = inspector.recordRequest(request);
  // The reply carries a secret too, which the search below covers.
  inspector.recordReply({ request: last, status: 200, headers: {}, body: { access_token: 'pa55' } });
  expect((await send()).isOk()).toBe(true);

  const sent = diagnosticsLogPost.mock.lastCall?.[0];
  // Response decodes the uploaded bytes back to text.
  const text = await new Response(sent?.logFile.content).text();
  expect(text.includes('pa55')).toBe(false);
  const { apiCalls, ...report } = JSON.parse(text);
  expect([sent?.deviceId, report]).toMatchObject([
    'phone-1',
    { cuid: '77', muid: 'u-1', appVersion: '3.14.0 (1402)', userName: 'nam' },
  ]);
  // 46 requests were recorded, numbered from 0. The latest thirty are 16 to 45, and the oldest of
  // them comes first.
  expect([apiCalls.length, apiCalls[0].endpoint]).toEqual([30, '/call/16']);
  // The address is cut down to its host, the authorization header is masked and the body is
  // reduced to what the disclosure gives.
  expect(apiCalls.at(-1)).toMatchObject({
    method: 'POST',
    server: 'id.test',
    client: 'identity_api_zud',
    requestHeaders: { authorization: '***' },
    requestBody: { grant_type: 'password' },
    responseCode: 200,
  });
});

test('a report that does not arrive is not said to have arrived', async () => {
  const { diagnosticsLogPost, report } = open();
  // Rejects one post only, so the second report goes through and shows that a failure does not
  // block later ones.
  diagnosticsLogPost.mockRejectedValueOnce(new HttpError('connection', request));
  expect((await report()).isOk()).toBe(false);
  expect((await report()).isOk()).toBe(true);
});
