/*
 * Asks the phone's picker for one file by MIME type; the allowed extensions play no part here and
 * are checked by fileRepository.
 */
import type { FilePickerParams, PickedFile } from './IFileRepository.ts';

/** None when the customer cancels. */
export async function documentPicker({ allowedMimeTypes }: FilePickerParams): Promise<PickedFile | null> {
  const { getDocumentAsync } = await import('expo-document-picker');
  const { assets } = await getDocumentAsync({ type: [...allowedMimeTypes] });
  const file = assets?.[0];
  return file === undefined ? null : { path: file.uri, name: file.name };
}
