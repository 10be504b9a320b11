import { Directory, File, Paths } from 'expo-file-system';
import type { IFolder } from './IFolder.ts';
import { scratchFolder } from './scratchFile.ts';

const folder = (root: () => Directory): IFolder => ({
  list: async () => (root().exists ? listAll(root()) : []),
  async delete(path) {
    for (const entry of [new File(root(), path), new Directory(root(), path)])
      if (entry.exists) entry.delete();
  },
});

const listAll = (parent: Directory): readonly string[] =>
  parent
    .list()
    .flatMap((entry) => [
      entry.name,
      ...(entry instanceof Directory ? listAll(entry).map((path) => `${entry.name}/${path}`) : []),
    ]);

export const appFolders = { temp: folder(() => Paths.cache), scratch: folder(scratchFolder) };
