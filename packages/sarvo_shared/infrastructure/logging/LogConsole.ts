import { BehaviorSubject, type Observable } from 'rxjs';
import { token } from 'sarvo_core';
import type { LogRecord } from './SarvoLogger.ts';

/** Without the error itself, which may hold on to a whole reply. */
type LogLine = Pick<LogRecord, 'level' | 'line'>;

const longestList = 200;

/** Keeps the latest records, for testers to read in the app. */
export class LogConsole {
  readonly #lines = new BehaviorSubject<readonly LogLine[]>([]);

  /** The latest first. */
  get lines(): Observable<readonly LogLine[]> {
    return this.#lines;
  }

  readonly output = ({ level, line }: LogRecord): void =>
    this.#lines.next([{ level, line }, ...this.#lines.value].slice(0, longestList));
}
export const LogConsoleToken = token<LogConsole>('LogConsole');
