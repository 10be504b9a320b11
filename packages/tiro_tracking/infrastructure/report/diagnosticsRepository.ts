/*
 * Builds error reports from the current user, the app version and the recorded HTTP exchanges, and
 * posts them or the log file to the diagnostics API. It is a factory whose returned functions
 * share the services looked up at its start. A report passes through the caller's hands between
 * getLogs and sendLogs, so nothing is kept here in between.
 */
import { IPlatformService } from 'kub_platform';
import { firstValueFrom } from 'rxjs';
import type { FormFile } from 'sarvo_api';
import { IIdentityRepository } from 'sarvo_auth';
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, ICurrentUserRepository, Logger, now, toIsoText } from 'sarvo_shared_core';
import { DiagnosticsApi } from 'selfcareapi/diagnostics';
import { type HttpExchange, HttpInspectorToken } from 'tiro_api';
import type { ReportErrorItem, ReportErrorModel } from '../../domain/ErrorReport.ts';
import type { IDiagnosticsRepository } from '../../domain/IDiagnosticsRepository.ts';
import { findLogFile } from './findLogFile';

const mostCalls = 30;

export function diagnosticsRepository(di: ServiceLocator): IDiagnosticsRepository {
  const api = di.get(DiagnosticsApi);
  const platform = di.get(IPlatformService);
  const identity = di.get(IIdentityRepository);
  const currentUser = di.get(ICurrentUserRepository);
  const inspector = di.get(HttpInspectorToken);
  const logger = di.get(Logger);
  // Wraps both public calls, so that an error on the way is logged under their message and
  // returned as a failure.
  const ask = <T>(message: string, call: () => Promise<T>) =>
    attempt(call, { unexpected: Failure('unexpected'), logger, message });

  async function collect(): Promise<ReportErrorModel> {
    const { version, buildNumber } = await platform.getPackageInfo();
    const user = await currentUser.getCurrentUser();
    const cuid = await identity.userCuid();
    // The inspector's stream does not have to end: the first list it emits is used, and later ones
    // are ignored.
    const latestFirst = await firstValueFrom(inspector.exchanges);
    return {
      createdAt: toIsoText(now()),
      apiCalls: latestFirst.slice(0, mostCalls).reverse().map(toItem),
      cuid: cuid ?? null,
      muid: user?.id ?? null,
      appVersion: `${version} (${buildNumber})`,
      userName: user?.username ?? null,
    };
  }

  // The device id is read for each upload; if that fails, nothing is posted.
  async function send(name: string, content: FormFile['content']): Promise<void> {
    const logFile = { name, content, type: 'text/plain' };
    await api.diagnosticsLogPost({ deviceId: await platform.getDeviceId(), logFile });
  }

  return {
    getLogs: () => ask('Unexpected error in getLogs', collect),
    // The parameter chooses the content: a given report is encoded as JSON, and without one the
    // log file is sent.
    sendLogs: (report) =>
      ask('Unexpected error in sendLogs', async () => {
        if (report) {
          // The creation time names the file, with its colons turned into hyphens.
          const name = `${report.createdAt.replaceAll(':', '-')}.log`;
          return send(name, new TextEncoder().encode(JSON.stringify(report)));
        }
        const logFile = await findLogFile();
        // No log file is not an error: the call succeeds without posting.
        if (logFile) await send('log.log', logFile);
      }),
  };
}

function toItem(exchange: HttpExchange): ReportErrorItem {
  const { startedAt, method, server, endpoint, client, request, response } = exchange;
  return {
    createdTime: startedAt.toISOString(),
    method,
    // Its host alone.
    server: server.replace(/^\w+:\/\/|\/.*$/g, ''),
    endpoint,
    client,
    requestHeaders: request.headers,
    requestBody: request.body,
    responseCode: response?.status ?? null,
    responseHeaders: response?.headers ?? null,
    responseBody: response?.body ?? null,
  };
}
