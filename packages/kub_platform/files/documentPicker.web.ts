/*
 * Picks one file through a file input that is never added to the page.
 */
import type { FilePickerParams, PickedFile } from './IFileRepository.ts';

/** None when the customer cancels. */
export function documentPicker(params: FilePickerParams): Promise<PickedFile | null> {
  const input = document.createElement('input');
  input.type = 'file';
  const extensions = params.allowedFileExtensions.map((extension) => `.${extension}`);
  // Extensions and types share one list, as in ".jpg,image/jpg".
  input.accept = [...extensions, ...params.allowedMimeTypes].join();
  return new Promise((resolve) => {
    input.oncancel = () => resolve(null);
    input.onchange = () => {
      const file = input.files?.[0];
      // The address holds on to the file until it is revoked or the page goes.
      resolve(file === undefined ? null : { path: URL.createObjectURL(file), name: file.name });
    };
    input.click();
  });
}
