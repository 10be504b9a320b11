import { cacheDirectory, deleteAsync, makeDirectoryAsync, writeAsStringAsync } from 'expo-file-system/legacy';
import type { FormFile } from 'sarvo_api';

/** Emptied when the app starts, should it be ended with a signature in it. */
const folder = `${cacheDirectory}temp/`;

/** Phones upload files only. The signature lies on the device no longer than it takes to send it. */
export async function withSignatureFile<T>(
  signature: string,
  use: (file: FormFile) => Promise<T>,
): Promise<T> {
  const name = 'sign.png';
  const path = folder + name;
  await makeDirectoryAsync(folder, { intermediates: true });
  try {
    await writeAsStringAsync(path, signature.replace(/^.*,/s, ''), { encoding: 'base64' });
    return await use({ name, content: path, type: 'image/png' });
  } finally {
    await deleteAsync(path, { idempotent: true });
  }
}
