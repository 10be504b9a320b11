import type { IFileCache } from './IFileCache.ts';

/** The browser keeps what it downloads by itself. */
export const fileCache: IFileCache | null = null;
