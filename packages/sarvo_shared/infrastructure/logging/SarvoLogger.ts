import type { Logger } from 'sarvo_shared_core';

/** From the least severe. Each begins the lines of its records. */
const prefixes = { v: '[V]', d: '[D]', i: '[I]', w: '[W]', e: '[E]', wtf: '[WTF]' } as const;
type LogLevel = keyof typeof prefixes;
const levels = Object.keys(prefixes);

export interface LogRecord {
  readonly level: LogLevel;
  readonly message: string;
  readonly error: unknown;
  /** All of it but the error's stack, as text. */
  readonly line: string;
}

/** Takes the records that pass: the console, a file, the crash reporter. */
export type LogOutput = (record: LogRecord) => void;

export class SarvoLogger implements Logger {
  readonly #least: number;
  readonly #output: LogOutput;

  /** Records below `least` are dropped. */
  constructor(least: LogLevel, output: LogOutput) {
    this.#least = levels.indexOf(least);
    this.#output = output;
  }

  readonly v = this.#at('v');
  readonly d = this.#at('d');
  readonly i = this.#at('i');
  readonly w = this.#at('w');
  readonly e = this.#at('e');
  readonly wtf = this.#at('wtf');

  #at(level: LogLevel) {
    return (message: string, error?: unknown): void => {
      if (levels.indexOf(level) < this.#least) return;
      const cause = error === undefined ? '' : `  ERROR: ${error}`;
      this.#output({ level, message, error, line: `${prefixes[level]}  ${message}${cause}` });
    };
  }
}
