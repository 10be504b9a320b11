/*
 * Passes each log record on to one output if its level ranks high enough. Every level has a method
 * from the same factory, which compares ranks at each call.
 */
import type { Logger } from 'sarvo_shared_core';

/**
 * Order is rank: with `least` at 'w' (3), 'd' (1) is dropped and 'e' (4) passes.
 */
const levels = ['v', 'd', 'i', 'w', 'e', 'wtf'] as const;
type Level = (typeof levels)[number];

/** Takes the records that pass: the console, a file, the crash reporter. */
export type LogOutput = (level: Level, message: string, error: unknown) => void;

export const consoleOutput: LogOutput = (level, message, error) => {
  const write = {
    v: console.debug,
    d: console.debug,
    i: console.info,
    w: console.warn,
    e: console.error,
    wtf: console.error,
  };
  // An absent error is left out, or the console would print "undefined".
  write[level](message, ...(error === undefined ? [] : [error]));
};

export class SarvoLogger implements Logger {
  readonly #least: number;
  readonly #output: LogOutput;

  /** Records below `least` are dropped. */
  constructor(least: Level, output: LogOutput) {
    this.#least = levels.indexOf(least);
    this.#output = output;
  }

  /**
   * Made before the constructor's body runs, so `#least` and `#output` may be read only when a
   * record comes.
   */
  readonly v = this.#at('v');
  readonly d = this.#at('d');
  readonly i = this.#at('i');
  readonly w = this.#at('w');
  readonly e = this.#at('e');
  readonly wtf = this.#at('wtf');

  #at(level: Level) {
    return (message: string, error?: unknown): void => {
      if (levels.indexOf(level) >= this.#least) this.#output(level, message, error);
    };
  }
}
