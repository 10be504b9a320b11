import { HttpError } from 'sarvo_http';
import type { ICrashReporter } from './ICrashReporter.ts';
import type { LogOutput } from './SarvoLogger.ts';

/** Reports errors of the most severe level; all other records travel with the next report. */
export function crashlyticsOutput(reporter: ICrashReporter): LogOutput {
  return ({ level, message, error, line }) => {
    if (level !== 'wtf' || error === undefined) return reporter.log(line);
    if (error instanceof HttpError && !isOutage(error)) return;
    const stack = error instanceof Error ? (error.stack ?? '') : '';
    reporter.recordError({ text: String(error), stack }, message);
  };
}

/** Other failed requests are the back-end's answers, not faults. */
function isOutage({ kind, status = 0 }: HttpError): boolean {
  const isTimeout = kind === 'connectTimeout' || kind === 'sendTimeout' || kind === 'receiveTimeout';
  return isTimeout || (kind === 'response' && [502, 503, 504].includes(status));
}
