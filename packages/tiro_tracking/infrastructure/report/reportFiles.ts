/*
 * Lends files to an upload by path. A text is written to a temporary folder, passed to the
 * callback, and deleted once the callback settles, so the callback must await its upload.
 */
import {
  cacheDirectory,
  deleteAsync,
  getInfoAsync,
  makeDirectoryAsync,
  writeAsStringAsync,
} from 'expo-file-system/legacy';
import { logFile } from 'sarvo_shared';
import type { IReportFiles } from './IReportFiles.ts';

const folder = `${cacheDirectory}temp/`;
const type = 'text/plain';

/** Phones upload files only. */
export const reportFiles: IReportFiles = {
  async getLogFile() {
    if (logFile === null || !(await getInfoAsync(logFile.path)).exists) return undefined;
    return { name: 'log.log', content: logFile.path, type };
  },
  async withFile(name, text, use) {
    const path = folder + name;
    await makeDirectoryAsync(folder, { intermediates: true });
    try {
      await writeAsStringAsync(path, text);
      await use({ name, content: path, type });
    } finally {
      // Also runs after a failed write, when there may be nothing to delete.
      await deleteAsync(path, { idempotent: true });
    }
  },
};
