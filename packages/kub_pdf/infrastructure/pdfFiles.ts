/*
 * Keeps documents in the phone's file system: what is written goes to a scratch file, known
 * afterwards by its URI.
 */
import { File } from 'expo-file-system';
import { scratchFile } from 'kub_platform/scratchFile';
import type { IPdfFiles } from './IPdfFiles.ts';

export const pdfFiles: IPdfFiles = {
  read: (path) => new File(path).bytes(),
  delete: async (path) => new File(path).delete(),
  async write(name, bytes) {
    const file = scratchFile(name);
    await file.write(bytes);
    return file.uri;
  },
};
