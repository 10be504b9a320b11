import type { IPlatformService } from 'kub_platform';
import { firstValueFrom } from 'rxjs';
import type { FormFile } from 'sarvo_api';
import type { IIdentityRepository } from 'sarvo_auth';
import { type ICurrentUserRepository, now, toIsoText } from 'sarvo_shared_core';
import type { DiagnosticsApi } from 'selfcareapi/diagnostics';
import type { HttpExchange, HttpInspector } from 'tiro_api';
import type { ReportErrorItem, ReportErrorModel } from '../../domain/ErrorReport.ts';
import type { IDiagnosticsRepository } from '../../domain/IDiagnosticsRepository.ts';
import { reportFiles } from './reportFiles';

interface DiagnosticsServices {
  readonly api: DiagnosticsApi;
  readonly platform: Pick<IPlatformService, 'getPackageInfo' | 'getDeviceId'>;
  readonly identity: Pick<IIdentityRepository, 'userCuid'>;
  readonly currentUser: Pick<ICurrentUserRepository, 'getCurrentUser'>;
  readonly inspector: HttpInspector;
}

const mostCalls = 30;

export class DiagnosticsRepository implements IDiagnosticsRepository {
  readonly #services: DiagnosticsServices;

  constructor(services: DiagnosticsServices) {
    this.#services = services;
  }

  async getLogs(): Promise<ReportErrorModel> {
    const { platform, identity, currentUser, inspector } = this.#services;
    const { version, buildNumber } = await platform.getPackageInfo();
    const user = await currentUser.getCurrentUser();
    const cuid = await identity.userCuid();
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

  async sendLogs(report?: ReportErrorModel): Promise<void> {
    if (report) {
      const name = `${report.createdAt.replaceAll(':', '-')}.log`;
      return reportFiles.withFile(name, JSON.stringify(report), (file) => this.#send(file));
    }
    const logFile = await reportFiles.getLogFile();
    if (logFile) await this.#send(logFile);
  }

  async #send(logFile: FormFile): Promise<void> {
    const { api, platform } = this.#services;
    await api.diagnosticsLogPost({ deviceId: await platform.getDeviceId(), logFile });
  }
}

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
