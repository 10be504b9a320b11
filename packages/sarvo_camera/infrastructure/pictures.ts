import { deleteAsync, makeDirectoryAsync, moveAsync, writeAsStringAsync } from 'expo-file-system/legacy';
import { randomUuid } from 'kub_platform';
import { toBase64 } from 'sarvo_shared_core';
import { scratchFolder } from './scratchFolder.ts';

export const deletePicture = (picture: string): Promise<void> => deleteAsync(picture, { idempotent: true });

/** Gives where a picture lies from now on that somebody sent. */
export async function keepPicture(content: Uint8Array): Promise<string> {
  const path = await newPath();
  await writeAsStringAsync(path, toBase64(content), { encoding: 'base64' });
  return path;
}

/**
 * Gives where a picture lies from now on that something else wrote. Cameras may use a name again, and then the
 * picture before would be shown.
 */
export async function adoptPicture(from: string): Promise<string> {
  const to = await newPath();
  await moveAsync({ from, to });
  return to;
}

async function newPath(): Promise<string> {
  await makeDirectoryAsync(scratchFolder, { intermediates: true });
  return `${scratchFolder}${randomUuid()}.jpg`;
}
