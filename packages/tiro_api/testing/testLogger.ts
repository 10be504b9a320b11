/*
 * Makes a logger for tests whose methods all append to one array, which is returned beside it and
 * grows as the code logs.
 */
import type { Logger } from 'sarvo_shared_core';

/** Keeps what is logged, as "level: message". */
export function testLogger() {
  const lines: string[] = [];
  const at = (level: string) => (message: string) => void lines.push(`${level}: ${message}`);
  const logger: Logger = { v: at('v'), d: at('d'), i: at('i'), w: at('w'), e: at('e'), wtf: at('wtf') };
  return { logger, lines };
}
