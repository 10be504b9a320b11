import type { LogOutput } from './SarvoLogger.ts';

export const consoleOutput: LogOutput = ({ level, message, error }) => {
  const write = {
    v: console.debug,
    d: console.debug,
    i: console.info,
    w: console.warn,
    e: console.error,
    wtf: console.error,
  };
  write[level](message, ...(error === undefined ? [] : [error]));
};
