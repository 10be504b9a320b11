import { doubleTapMilliseconds } from 'sarvo_core';
import type { SharedFile } from './SharedFile.ts';

let last = { name: '', savedAt: Number.NEGATIVE_INFINITY };

/** Saves a file among the browser's downloads. */
export async function saveFile(
  { path, name }: Pick<SharedFile, 'path' | 'name'>,
  _askForGallery?: () => Promise<unknown>,
): Promise<boolean> {
  // The second tap of a double one asks for the same file again, which may be there by then.
  if (name === last.name && performance.now() - last.savedAt < doubleTapMilliseconds) return true;
  // A link to another host would open the file in place of the app.
  const url = URL.createObjectURL(await (await fetch(path)).blob());
  Object.assign(document.createElement('a'), { href: url, download: name }).click();
  last = { name, savedAt: performance.now() };
  setTimeout(() => URL.revokeObjectURL(url), 60_000);
  return true;
}
