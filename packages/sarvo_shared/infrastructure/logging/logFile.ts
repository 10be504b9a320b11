/*
 * Appends log text to a single scratch file, and works out its address anew whenever `path` is
 * read.
 */
import { File } from 'expo-file-system';
import { scratchFile, scratchFolder } from 'kub_platform/scratchFile';
import type { ILogFile } from './ILogFile.ts';

const name = 'log.log';

export const logFile: ILogFile = {
  get path() {
    return new File(scratchFolder(), name).uri;
  },
  append: async (text) => scratchFile(name).write(text, { append: true }),
};
