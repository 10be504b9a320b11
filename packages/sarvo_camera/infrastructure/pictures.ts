import { deleteAsync, makeDirectoryAsync, writeAsStringAsync } from 'expo-file-system/legacy';
import { randomUuid } from 'kub_platform';
import { toBase64 } from 'sarvo_shared_core';
import { scratchFolder } from './scratchFolder.ts';

export const deletePicture = (picture: string): Promise<void> => deleteAsync(picture, { idempotent: true });

/** Gives where a picture lies from now on that somebody sent. */
export async function keepPicture(content: Uint8Array): Promise<string> {
  await makeDirectoryAsync(scratchFolder, { intermediates: true });
  const path = `${scratchFolder}${randomUuid()}.jpg`;
  await writeAsStringAsync(path, toBase64(content), { encoding: 'base64' });
  return path;
}
