import { cacheDirectory, copyAsync, deleteAsync } from 'expo-file-system/legacy';
import type { SharedFile } from './SharedFile.ts';
import { shareFile } from './shareFile';

/**
 * Lets the customer keep a file: a picture in the gallery, all else where they choose.
 * Gives whether it surely was saved: the phone's own dialog doesn't tell.
 */
export async function saveFile(
  file: SharedFile,
  /** Opened where the customer has closed the gallery to the app for good. */
  askForGallery: () => Promise<unknown> = () => shareFile(file),
): Promise<boolean> {
  if (file.mimeType.startsWith('image/')) {
    const { requestPermissionsAsync } = await import('expo-media-library');
    const { granted, canAskAgain } = await requestPermissionsAsync(true);
    if (granted) return saveToGallery(file);
    if (!canAskAgain) {
      await askForGallery();
      return false;
    }
  }
  await shareFile(file);
  return false;
}

async function saveToGallery({ path, name }: SharedFile): Promise<true> {
  const { Asset } = await import('expo-media-library');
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
