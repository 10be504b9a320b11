import { cacheDirectory, makeDirectoryAsync, writeAsStringAsync } from 'expo-file-system/legacy';
import type { ILogFile } from './ILogFile.ts';

const folder = `${cacheDirectory}temp/`;

export const logFile: ILogFile = {
  path: `${folder}log.log`,
  async append(text) {
    await makeDirectoryAsync(folder, { intermediates: true });
    await writeAsStringAsync(logFile.path, text, { append: true });
  },
};
