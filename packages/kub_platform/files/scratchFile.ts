import { Directory, File, Paths } from 'expo-file-system';

/** Emptied when the app starts, should it be ended with files in it. */
export const scratchFolder = (): Directory => new Directory(Paths.cache, 'temp');

/** Gives a file that can be written there. */
export function scratchFile(name: string): File {
  const folder = scratchFolder();
  folder.create({ intermediates: true, idempotent: true });
  return new File(folder, name);
}

/** It may be gone already. */
export async function deleteFile(path: string): Promise<void> {
  const file = new File(path);
  if (file.exists) file.delete();
}
