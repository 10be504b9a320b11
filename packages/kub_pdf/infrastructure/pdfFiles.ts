import {
  cacheDirectory,
  deleteAsync,
  EncodingType,
  makeDirectoryAsync,
  readAsStringAsync,
  writeAsStringAsync,
} from 'expo-file-system/legacy';
import { fromBase64, toBase64 } from 'sarvo_shared_core';
import type { IPdfFiles } from './IPdfFiles.ts';

const encoding = EncodingType.Base64;
const folder = `${cacheDirectory}temp/`;

export const pdfFiles: IPdfFiles = {
  read: async (path) => fromBase64(await readAsStringAsync(path, { encoding })),
  delete: (path) => deleteAsync(path),
  async write(name, bytes) {
    await makeDirectoryAsync(folder, { intermediates: true });
    await writeAsStringAsync(folder + name, toBase64(bytes), { encoding });
    return folder + name;
  },
};
