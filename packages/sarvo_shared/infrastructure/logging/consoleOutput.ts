import type { LogOutput } from './SarvoLogger.ts';

/**
 * Errors as text: consoles keep what they are given, and let anybody look into it later. A failed sign-in would be
 * there with its password.
 */
export const consoleOutput: LogOutput = ({ level, message, error }) => {
  const write = {
    v: console.debug,
    d: console.debug,
    i: console.info,
    w: console.warn,
    e: console.error,
    wtf: console.error,
  };
  write[level](message, ...(error === undefined ? [] : [textOf(error)]));
};

const textOf = (error: unknown) => (error instanceof Error && error.stack) || String(error);
