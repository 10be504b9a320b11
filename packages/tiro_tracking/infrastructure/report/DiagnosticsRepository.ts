/*
 * Collects an error report about the user, the app and its latest HTTP calls, and uploads either
 * such a report or the log file. getLogs only builds the report; the caller hands it to sendLogs,
 * which posts it as a text file. Both run through one helper that logs a failure and returns it as
 * a result.
 */
import type { IPlatformService } from 'kub_platform';
import { firstValueFrom } from 'rxjs';
import type { FormFile } from 'sarvo_api';
import type { IIdentityRepository } from 'sarvo_auth';
import { attempt } from 'sarvo_http';
import { Failure, type ICurrentUserRepository, type Logger, now, toIsoText } from 'sarvo_shared_core';
import type { DiagnosticsApi } from 'selfcareapi/diagnostics';
import type { HttpExchange, HttpInspector } from 'tiro_api';
import type { ReportErrorItem, ReportErrorModel } from '../../domain/ErrorReport.ts';
import type { IDiagnosticsRepository } from '../../domain/IDiagnosticsRepository.ts';
import { findLogFile } from './findLogFile';

interface DiagnosticsServices {
  readonly api: DiagnosticsApi;
  readonly platform: Pick<IPlatformService, 'getPackageInfo' | 'getDeviceId'>;
  readonly identity: Pick<IIdentityRepository, 'userCuid'>;
  readonly currentUser: Pick<ICurrentUserRepository, 'getCurrentUser'>;
  readonly inspector: HttpInspector;
  readonly logger: Logger;
}

/**
 * Limits the report to the latest calls, whatever number the inspector holds.
 */
const mostCalls = 30;

export class DiagnosticsRepository implements IDiagnosticsRepository {
  readonly #services: DiagnosticsServices;

  constructor(services: DiagnosticsServices) {
    this.#services = services;
  }

  getLogs() {
    return this.#attempt('Unexpected error in getLogs', () => this.#collect());
  }

  /**
   * With a report, that alone is sent. Without one, the log file is looked for, and if there is
   * none the call succeeds with nothing posted.
   */
  sendLogs(report?: ReportErrorModel) {
    return this.#attempt('Unexpected error in sendLogs', async () => {
      if (report) {
        // Colons are replaced to make a plain file name: a time of 10:20:30 becomes 10-20-30.
        const name = `${report.createdAt.replaceAll(':', '-')}.log`;
        return this.#send(name, new TextEncoder().encode(JSON.stringify(report)));
      }
      const logFile = await findLogFile();
      if (logFile) await this.#send('log.log', logFile);
    });
  }

  /**
   * The message goes to the log; the caller gets the same 'unexpected' failure whatever went
   * wrong.
   */
  #attempt<T>(message: string, call: () => Promise<T>) {
    return attempt(call, { unexpected: Failure('unexpected'), logger: this.#services.logger, message });
  }

  async #collect(): Promise<ReportErrorModel> {
    const { platform, identity, currentUser, inspector } = this.#services;
    const { version, buildNumber } = await platform.getPackageInfo();
    const user = await currentUser.getCurrentUser();
    const cuid = await identity.userCuid();
    // Takes the first list emitted and unsubscribes. The stream must emit on subscription, or the
    // report would wait for the next HTTP call.
    const latestFirst = await firstValueFrom(inspector.exchanges);
    // The slice comes before the reversal: it keeps the newest calls, and reversing then puts them
    // in the order they were made. Reversing first would keep the oldest.
    return {
      createdAt: toIsoText(now()),
      apiCalls: latestFirst.slice(0, mostCalls).reverse().map(toItem),
      cuid: cuid ?? null,
      muid: user?.id ?? null,
      appVersion: `${version} (${buildNumber})`,
      userName: user?.username ?? null,
    };
  }

  async #send(name: string, content: FormFile['content']): Promise<void> {
    const { api, platform } = this.#services;
    const logFile = { name, content, type: 'text/plain' };
    await api.diagnosticsLogPost({ deviceId: await platform.getDeviceId(), logFile });
  }
}

/**
 * An exchange without a response yet still gets an item, with null for its code, headers and body.
 */
function toItem(exchange: HttpExchange): ReportErrorItem {
  const { startedAt, method, server, endpoint, client, request, response } = exchange;
  return {
    createdTime: startedAt.toISOString(),
    method,
    server,
    endpoint,
    client,
    requestHeaders: request.headers,
    requestBody: request.body,
    responseCode: response?.status ?? null,
    responseHeaders: response?.headers ?? null,
    responseBody: response?.body ?? null,
  };
}
