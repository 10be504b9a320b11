import { deleteAsync, EncodingType, readAsStringAsync, writeAsStringAsync } from 'expo-file-system/legacy';
import { scratchFile } from 'kub_platform/scratchFile';
import { fromBase64, toBase64 } from 'sarvo_shared_core';
import type { IPdfFiles } from './IPdfFiles.ts';

const encoding = EncodingType.Base64;

export const pdfFiles: IPdfFiles = {
  read: async (path) => fromBase64(await readAsStringAsync(path, { encoding })),
  delete: (path) => deleteAsync(path),
  async write(name, bytes) {
    const path = await scratchFile(name);
    await writeAsStringAsync(path, toBase64(bytes), { encoding });
    return path;
  },
};
