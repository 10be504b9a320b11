import { deleteAsync, moveAsync, readAsStringAsync, writeAsStringAsync } from 'expo-file-system/legacy';
import { randomUuid } from 'kub_platform';
import { scratchFile } from 'kub_platform/scratchFile';
import { toBase64 } from 'sarvo_shared_core';

export const deletePicture = (picture: string): Promise<void> => deleteAsync(picture, { idempotent: true });

/** Gives it as Base64. */
export const readPicture = (picture: string): Promise<string> =>
  readAsStringAsync(picture, { encoding: 'base64' });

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

const newPath = () => scratchFile(`${randomUuid()}.jpg`);
