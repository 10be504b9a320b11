/*
 * Shares a file through the browser's own dialog, for which it must first be read into memory.
 */
import type { SharedFile } from './SharedFile.ts';
import { saveFile } from './saveFile.web.ts';

/** Browsers that can't share save the file instead. */
export async function shareFile(file: SharedFile): Promise<void> {
  const { path, name, mimeType } = file;
  const content = await (await fetch(path)).blob();
  const files = [new File([content], name, { type: mimeType })];
  // Also covers browsers without `canShare`, where the call gives undefined.
  if (!navigator.canShare?.({ files })) {
    await saveFile(file);
    return;
  }
  try {
    await navigator.share({ files, title: name });
  } catch (error) {
    // Closing the dialog is the customer's choice, so nothing is saved then.
    const wasClosed = error instanceof DOMException && error.name === 'AbortError';
    if (!wasClosed) await saveFile(file);
  }
}
