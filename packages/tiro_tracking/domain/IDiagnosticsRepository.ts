import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { Failure } from 'sarvo_shared_core';
import type { ReportErrorModel } from './ErrorReport.ts';

type Reply<T> = Promise<Result<T, Failure<'unexpected'>>>;

/** Tells the lender what helps to find a fault. */
export interface IDiagnosticsRepository {
  /** What the app has just done. The requests stand there while a feature flag has them recorded. */
  getLogs(): Reply<ReportErrorModel>;
  /** Sends a report, or else the log of this run where the platform keeps one. */
  sendLogs(report?: ReportErrorModel): Reply<void>;
}
export const IDiagnosticsRepository = token<IDiagnosticsRepository>('IDiagnosticsRepository');
