export type Depth = 'top' | 'any';

export interface IFolder {
  /** The paths of what lies at its top, or at any depth, seen from the folder. None when there is no such folder. */
  list(depth: Depth): Promise<readonly string[]>;
  /** A folder goes with all that is in it. */
  delete(path: string): Promise<void>;
}

/** What stays, and is looked for down to that depth, keeps the folders above it. */
export async function emptyFolder(
  folder: IFolder,
  depth: Depth,
  stays: (name: string) => boolean,
): Promise<void> {
  const kept: string[] = [];
  for (const path of deepestFirst(await folder.list(depth))) {
    const name = path.slice(path.lastIndexOf('/') + 1);
    if (stays(name) || kept.some((other) => other.startsWith(`${path}/`))) kept.push(path);
    else await folder.delete(path);
  }
}

function deepestFirst(paths: readonly string[]): readonly string[] {
  const depth = (path: string) => path.split('/').length;
  return [...paths].sort((a, b) => depth(b) - depth(a));
}
