import type { SharedFile } from './SharedFile.ts';
import { shareFile } from './shareFile';

/** Lets the customer keep a file. Gives whether it surely was saved: a phone's own dialog doesn't tell. */
export async function saveFile(file: SharedFile): Promise<boolean> {
  await shareFile(file);
  return false;
}
