import type { Logger } from 'sarvo_shared_core';

/** A logger whose lines can be read: "i: message". */
export function recordingLogger(): Logger & { readonly lines: string[] } {
  const lines: string[] = [];
  const log = (level: string) => (message: string) => void lines.push(`${level}: ${message}`);
  return { lines, v: log('v'), d: log('d'), i: log('i'), w: log('w'), e: log('e'), wtf: log('wtf') };
}
