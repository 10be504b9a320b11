import { Directory, File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import type { SharedFile } from './SharedFile.ts';
import { deleteFile } from './scratchFile.ts';
import { shareFile } from './shareFile';

/**
 * Lets the customer keep a file: a picture in the gallery, all else where they choose.
 * Gives whether it surely was saved: the phone's own dialog doesn't tell.
 */
export async function saveFile(
  file: SharedFile,
  /** Where the customer had closed an iPhone's gallery to the app before. Without it, they can share the picture. */
  askForGallery?: () => Promise<unknown>,
): Promise<boolean> {
  if (file.mimeType.startsWith('image/')) {
    const answer = Platform.OS === 'android' ? androidGallery() : await iosGallery();
    if (answer === 'open') return saveToGallery(file);
    if (askForGallery && answer !== 'folders') {
      if (answer === 'closed') await askForGallery();
      return false;
    }
    if (answer === 'folders' && (await saveToFolder(file))) return true;
  }
  await shareFile(file);
  return false;
}

/** Before Android 11, the gallery asks for a permission that the store doesn't allow lenders. */
const androidGallery = () => (Number(Platform.Version) >= 30 ? 'open' : 'folders');

async function iosGallery(): Promise<'open' | 'refused' | 'closed'> {
  const { getPermissionsAsync, requestPermissionsAsync } = await import('expo-media-library');
  // After a refusal, iPhones never ask again.
  const { canAskAgain } = await getPermissionsAsync(true);
  const { granted } = await requestPermissionsAsync(true);
  if (granted) return 'open';
  return canAskAgain ? 'refused' : 'closed';
}

/** Gives whether the customer chose a folder. */
async function saveToFolder({ path, name, mimeType }: SharedFile): Promise<boolean> {
  const folder = await Directory.pickDirectoryAsync().catch(() => undefined);
  if (!folder) return false;
  await folder.createFile(name, mimeType).write(await new File(path).bytes());
  return true;
}

async function saveToGallery({ path, name }: SharedFile): Promise<true> {
  const { Asset } = await import('expo-media-library');
  // The gallery tells a picture by its name's ending.
  const named = new File(Paths.cache, name);
  await new File(path).copy(named, { overwrite: true });
  try {
    await Asset.create(named.uri);
  } finally {
    await deleteFile(named.uri);
  }
  return true;
}
