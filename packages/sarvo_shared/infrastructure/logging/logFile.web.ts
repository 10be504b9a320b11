import type { ILogFile } from './ILogFile.ts';

/** A page has no place for one. */
export const logFile: ILogFile | null = null;
