import { cacheDirectory, deleteAsync, getInfoAsync, readDirectoryAsync } from 'expo-file-system/legacy';
import type { IFolder } from './IFolder.ts';
import { scratchFolder } from './scratchFile.ts';

function folder(root: string): IFolder {
  const list = async (parent: string): Promise<string[]> => {
    const { exists, isDirectory } = await getInfoAsync(root + parent);
    if (!exists || !isDirectory) return [];
    const names = await readDirectoryAsync(root + parent);
    const paths = names.map((name) => (parent === '' ? name : `${parent}/${name}`));
    return [...paths, ...(await Promise.all(paths.map(list))).flat()];
  };
  return { list: () => list(''), delete: (path) => deleteAsync(root + path, { idempotent: true }) };
}

export const appFolders = {
  temp: folder(`${cacheDirectory}`),
  scratch: folder(scratchFolder),
};
