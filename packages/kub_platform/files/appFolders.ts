/*
 * Offers the cache folder and the scratch folder within it as IFolder, with paths such as
 * "a/b.txt" relative to the root.
 */
import { Directory, File, Paths } from 'expo-file-system';
import type { Depth, IFolder } from './IFolder.ts';
import { scratchFolder } from './scratchFile.ts';

const folder = (root: () => Directory): IFolder => ({
  list: async (depth) => (root().exists ? listIn(root(), depth) : []),
  async delete(path) {
    // A path doesn't tell whether it is a file or a folder, so both are tried.
    for (const entry of [new File(root(), path), new Directory(root(), path)])
      if (entry.exists) entry.delete();
  },
});

const listIn = (parent: Directory, depth: Depth): readonly string[] =>
  parent
    .list()
    .flatMap((entry) => [
      entry.name,
      ...(depth === 'any' && entry instanceof Directory
        ? listIn(entry, depth).map((path) => `${entry.name}/${path}`)
        : []),
    ]);

export const appFolders = { temp: folder(() => Paths.cache), scratch: folder(scratchFolder) };
