import { token } from 'sarvo_core';

type Log = (message: string, error?: unknown) => void;

/** The app's one log, by level: verbose, debug, information, warning, error and most severe. */
export interface Logger {
  readonly v: Log;
  readonly d: Log;
  readonly i: Log;
  readonly w: Log;
  readonly e: Log;
  readonly wtf: Log;
}
export const Logger = token<Logger>('Logger');
