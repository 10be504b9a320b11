import { saveFile } from 'kub_platform';
import type { ShownCode } from './ShownCode.ts';

const [width, lineHeight] = [720, 96];

/** Keeps the code of a voucher as a picture. Browsers can't take one of the page, so its lines are written anew. */
export async function saveCode({ lines }: ShownCode): Promise<boolean> {
  const canvas = document.createElement('canvas');
  const ink = canvas.getContext('2d');
  if (ink === null) throw new Error('This browser draws no pictures');
  canvas.width = width;
  canvas.height = lineHeight * (lines.length + 1);
  ink.fillStyle = '#FFFFFF';
  ink.fillRect(0, 0, width, canvas.height);
  ink.fillStyle = '#000000';
  ink.font = '40px sans-serif';
  ink.textAlign = 'center';
  for (const [index, line] of lines.entries())
    ink.fillText(line, width / 2, lineHeight * (index + 1), width - lineHeight);
  return saveFile({ path: canvas.toDataURL('image/png'), name: 'voucher.png' });
}
