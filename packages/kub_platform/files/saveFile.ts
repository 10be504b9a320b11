import { cacheDirectory, copyAsync, deleteAsync } from 'expo-file-system/legacy';
import type { SharedFile } from './SharedFile.ts';
import { shareFile } from './shareFile';

/**
 * Lets the customer keep a file: a picture in the gallery, all else where they choose.
 * Gives whether it surely was saved: the phone's own dialog doesn't tell.
 */
export async function saveFile(file: SharedFile): Promise<boolean> {
  if (file.mimeType.startsWith('image/') && (await saveToGallery(file))) return true;
  await shareFile(file);
  return false;
}

/** Gives false where the customer does not allow it. */
async function saveToGallery({ path, name }: SharedFile): Promise<boolean> {
  const { Asset, requestPermissionsAsync } = await import('expo-media-library');
  const { granted } = await requestPermissionsAsync(true);
  if (!granted) return false;
  // The gallery tells a picture by its name's ending.
  const named = `${cacheDirectory}${name}`;
  await copyAsync({ from: path, to: named });
  try {
    await Asset.create(named);
  } finally {
    await deleteAsync(named, { idempotent: true });
  }
  return true;
}
