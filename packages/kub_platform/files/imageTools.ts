/*
 * Measures, encodes and moves pictures as files on the phone.
 */
import { File } from 'expo-file-system';
import type { IImageTools } from './IImageTools.ts';

export const imageTools: IImageTools = {
  async sizeOf(path) {
    const file = new File(path);
    // A missing picture fails here, before its size can be compared with any limit.
    if (!file.exists) throw new Error('There is no such picture');
    return file.size;
  },
  async encode(path, quality, size) {
    const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
    const image = ImageManipulator.manipulate(path);
    if (size !== undefined) image.resize(size);
    // Resizing is only noted above; rendering carries it out, and saving writes the new file.
    const saved = await (await image.renderAsync()).saveAsync({ compress: quality, format: SaveFormat.JPEG });
    return { path: saved.uri, width: saved.width, height: saved.height };
  },
  async move(path, to) {
    await new File(path).move(new File(to), { overwrite: true });
    return to;
  },
};
