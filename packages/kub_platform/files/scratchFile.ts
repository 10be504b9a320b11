import { cacheDirectory, makeDirectoryAsync } from 'expo-file-system/legacy';

/** Emptied when the app starts, should it be ended with files in it. */
export const scratchFolder = `${cacheDirectory}temp/`;

/** Gives the path of a file that can be written there. */
export async function scratchFile(name: string): Promise<string> {
  await makeDirectoryAsync(scratchFolder, { intermediates: true });
  return scratchFolder + name;
}
