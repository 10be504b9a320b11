import { token } from 'sarvo_core';
import type { ReportErrorModel } from './ErrorReport.ts';

/** Tells the lender what helps to find a fault. */
export interface IDiagnosticsRepository {
  /** What the app has just done. The requests stand there while a feature flag has them recorded. */
  getLogs(): Promise<ReportErrorModel>;
  /** Sends a report, or else the log of this run where the platform keeps one. Fails when it does not arrive. */
  sendLogs(report?: ReportErrorModel): Promise<void>;
}
export const IDiagnosticsRepository = token<IDiagnosticsRepository>('IDiagnosticsRepository');
