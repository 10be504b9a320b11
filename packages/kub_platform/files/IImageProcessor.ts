import { token } from 'sarvo_core';

/** Shrinks photos before they are sent. Both answer where the result lies, which may be the input itself. */
export interface IImageProcessor {
  /** At most 500 KiB, as far as one scaling gets there. */
  resizeImage(path: string): Promise<string>;
  /** Keeps width and height, at a lower quality. */
  compressImage(path: string): Promise<string>;
}
export const IImageProcessor = token<IImageProcessor>('IImageProcessor');
