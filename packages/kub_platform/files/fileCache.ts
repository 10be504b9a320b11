import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import {
  cacheDirectory,
  deleteAsync,
  downloadAsync,
  getInfoAsync,
  makeDirectoryAsync,
  moveAsync,
  readDirectoryAsync,
} from 'expo-file-system/legacy';
import type { IFileCache } from './IFileCache.ts';

const folder = `${cacheDirectory}libCachedImageData/`;

export const fileCache: IFileCache = {
  async list() {
    await makeDirectoryAsync(folder, { intermediates: true });
    const files = new Map<string, Date>();
    for (const name of await readDirectoryAsync(folder)) {
      const file = await getInfoAsync(folder + name);
      if (file.exists) files.set(name, new Date(file.modificationTime * 1000));
    }
    return files;
  },
  has: async (name) => (await getInfoAsync(folder + name)).exists,
  nameOf: (url) => digestStringAsync(CryptoDigestAlgorithm.SHA256, url),
  async download(url, name, headers) {
    await makeDirectoryAsync(folder, { intermediates: true });
    // Under another name until it is whole.
    const { status, uri } = await downloadAsync(url, `${folder}${name}.part`, { headers });
    if (status !== 200) throw new Error(`The download answered ${status}`);
    await moveAsync({ from: uri, to: folder + name });
  },
  pathOf: (name) => folder + name,
  delete: (name) => deleteAsync(folder + name, { idempotent: true }),
};
