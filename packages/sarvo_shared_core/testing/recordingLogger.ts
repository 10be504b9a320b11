import type { Logger } from '../domain/Logger.ts';

/** A logger whose lines can be read: "i: message error". */
export function recordingLogger(): Logger & { readonly lines: string[] } {
  const lines: string[] = [];
  const log = (level: string) => (message: string, error?: unknown) =>
    void lines.push(`${level}: ${message}${error === undefined ? '' : ` ${error}`}`);
  return { lines, v: log('v'), d: log('d'), i: log('i'), w: log('w'), e: log('e'), wtf: log('wtf') };
}
