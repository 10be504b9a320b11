import { writeAsStringAsync } from 'expo-file-system/legacy';
import { scratchFile, scratchFolder } from 'kub_platform/scratchFile';
import type { ILogFile } from './ILogFile.ts';

const name = 'log.log';

export const logFile: ILogFile = {
  path: scratchFolder + name,
  async append(text) {
    await writeAsStringAsync(await scratchFile(name), text, { append: true });
  },
};
