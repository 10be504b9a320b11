import { BehaviorSubject, type Observable } from 'rxjs';
import { token } from 'sarvo_core';
import type { LogRecord } from './SarvoLogger.ts';

const longestList = 200;

/** Keeps the latest lines of the log, for testers to read in the app. */
export class LogConsole {
  readonly #lines = new BehaviorSubject<readonly string[]>([]);

  /** The latest first. */
  get lines(): Observable<readonly string[]> {
    return this.#lines;
  }

  readonly output = ({ line }: LogRecord): void =>
    this.#lines.next([line, ...this.#lines.value].slice(0, longestList));
}
export const LogConsoleToken = token<LogConsole>('LogConsole');
