/*
 * Keeps downloads in one folder of the phone's cache, each named by the SHA-256 digest of its
 * address, so that any address makes a valid file name.
 */
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import type { IFileCache } from './IFileCache.ts';
import { deleteFile } from './scratchFile.ts';
import { strictAddress } from './strictAddress.ts';

const folder = () => new Directory(Paths.cache, 'libCachedImageData');
const createFolder = () => folder().create({ intermediates: true, idempotent: true });
const fileOf = (name: string) => new File(folder(), name);

export const fileCache: IFileCache = {
  async list() {
    createFolder();
    // Without a date, an entry counts as from 1970, and so as the oldest.
    return new Map(
      folder()
        .list()
        .map((file) => [file.name, new Date((file instanceof File && file.modificationTime) || 0)]),
    );
  },
  has: async (name) => fileOf(name).exists,
  nameOf: (url) => digestStringAsync(CryptoDigestAlgorithm.SHA256, url),
  async download(url, name, headers) {
    createFolder();
    // Under another name until it is whole.
    const whole = { headers, idempotent: true };
    // Overwrites a part that a broken download left behind. Only the move below gives the file the
    // name that `has` looks for.
    const file = await File.downloadFileAsync(strictAddress(url), fileOf(`${name}.part`), whole);
    await file.move(fileOf(name), { overwrite: true });
  },
  pathOf: (name) => fileOf(name).uri,
  delete: (name) => deleteFile(fileOf(name).uri),
};
