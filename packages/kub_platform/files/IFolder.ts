export interface IFolder {
  /** The paths in it at any depth, seen from the folder. None when there is no such folder. */
  list(): Promise<readonly string[]>;
  delete(path: string): Promise<void>;
}

/** What stays keeps the folders above it. */
export async function emptyFolder(folder: IFolder, stays: (name: string) => boolean): Promise<void> {
  const kept: string[] = [];
  for (const path of deepestFirst(await folder.list())) {
    const name = path.slice(path.lastIndexOf('/') + 1);
    if (stays(name) || kept.some((other) => other.startsWith(`${path}/`))) kept.push(path);
    else await folder.delete(path);
  }
}

function deepestFirst(paths: readonly string[]): readonly string[] {
  const depth = (path: string) => path.split('/').length;
  return [...paths].sort((a, b) => depth(b) - depth(a));
}
