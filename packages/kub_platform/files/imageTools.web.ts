/*
 * Does the same work in the browser, where pictures are fetched from their addresses and redrawn
 * on a canvas.
 */
import type { IImageTools } from './IImageTools.ts';

async function read(path: string): Promise<Blob> {
  return (await fetch(path)).blob();
}

/** A picture's path is an address that the page made for it. */
export const imageTools: IImageTools = {
  sizeOf: async (path) => (await read(path)).size,
  async encode(path, quality, size) {
    const bitmap = await createImageBitmap(await read(path));
    // Without a wanted size, the picture keeps its own.
    const { width, height } = size ?? bitmap;
    const canvas = document.createElement('canvas');
    canvas.width = width;
    canvas.height = height;
    canvas.getContext('2d')?.drawImage(bitmap, 0, 0, width, height);
    // Frees the decoded pixels, which the canvas has copied by now.
    bitmap.close();
    const jpeg = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
    if (jpeg === null) throw new Error('The picture is too large to encode');
    return { path: URL.createObjectURL(jpeg), width, height };
  },
  // An address can't be renamed, so the result keeps its own and the input stays as it was.
  move: async (path) => path,
};
