import { File } from 'expo-file-system';
import { randomUuid } from 'kub_platform';
import { deleteFile, scratchFile } from 'kub_platform/scratchFile';

export const deletePicture = (picture: string): Promise<void> => deleteFile(picture);

/** Gives it as Base64. */
export const readPicture = (picture: string): Promise<string> => new File(picture).base64();

/** Gives where a picture lies from now on that somebody sent. */
export async function keepPicture(content: Uint8Array): Promise<string> {
  const file = newFile();
  await file.write(content);
  return file.uri;
}

/**
 * Gives where a picture lies from now on that something else wrote. Cameras may use a name again, and then the
 * picture before would be shown.
 */
export async function adoptPicture(from: string): Promise<string> {
  const file = newFile();
  await new File(from).move(file);
  return file.uri;
}

const newFile = () => scratchFile(`${randomUuid()}.jpg`);
