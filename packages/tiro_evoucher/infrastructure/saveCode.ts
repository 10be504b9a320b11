import { type SharedFile, saveFile } from 'kub_platform';
import { captureRef } from 'react-native-view-shot';
import type { ShownCode } from './ShownCode.ts';

/** Keeps what is shown of a voucher as a picture. Gives whether it surely was saved. */
export async function saveCode({ area }: ShownCode): Promise<boolean> {
  const path = await captureRef(area, { format: 'png' });
  const file: SharedFile = { path, name: 'voucher.png', mimeType: 'image/png' };
  return saveFile(file);
}
