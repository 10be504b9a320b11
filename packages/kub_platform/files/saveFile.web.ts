import type { SharedFile } from './SharedFile.ts';

/** Saves a file among the browser's downloads. */
export async function saveFile(
  { path, name }: Pick<SharedFile, 'path' | 'name'>,
  _askForGallery?: () => Promise<unknown>,
): Promise<boolean> {
  // A link to another host would open the file in place of the app.
  const url = URL.createObjectURL(await (await fetch(path)).blob());
  Object.assign(document.createElement('a'), { href: url, download: name }).click();
  setTimeout(() => URL.revokeObjectURL(url), 60_000);
  return true;
}
