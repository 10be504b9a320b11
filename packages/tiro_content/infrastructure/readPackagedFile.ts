import { bundleDirectory, EncodingType, readAsStringAsync } from 'expo-file-system/legacy';
import { fromBase64 } from 'sarvo_shared_core';

/** A file that came with the app. */
export async function readPackagedFile(path: string): Promise<Uint8Array> {
  return fromBase64(await readAsStringAsync(bundleDirectory + path, { encoding: EncodingType.Base64 }));
}
