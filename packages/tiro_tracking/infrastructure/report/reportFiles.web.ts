import type { IReportFiles } from './IReportFiles.ts';

/** A page uploads what it holds in memory. */
export const reportFiles: IReportFiles = {
  getLogFile: async () => undefined,
  withFile: (name, text, use) => use({ name, content: new Blob([text]), type: 'text/plain' }),
};
