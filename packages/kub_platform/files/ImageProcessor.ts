/*
 * Makes photos smaller by re-encoding them as JPEG through IImageTools, and leaves those that are
 * small enough untouched. Both methods measure first, then encode, then move the result, and
 * return the path the move gives, which callers must use from then on.
 */
import type { IImageProcessor } from './IImageProcessor.ts';
import type { IImageTools } from './IImageTools.ts';
import { imageTools } from './imageTools';

const maxUploadSize = 500 * 1024;
const uploadQuality = 0.8;
/** Smaller ones are not worth the loss. */
const minCompressSize = 100_000;
const largeSize = 500_000;

export class ImageProcessor implements IImageProcessor {
  readonly #tools: IImageTools;

  constructor(tools: IImageTools = imageTools) {
    this.#tools = tools;
  }

  async resizeImage(path: string): Promise<string> {
    if ((await this.#tools.sizeOf(path)) <= maxUploadSize) return path;
    const encoded = await this.#tools.encode(path, uploadQuality);
    const size = await this.#tools.sizeOf(encoded.path);
    if (size <= maxUploadSize) return this.#tools.move(encoded.path, path);
    // Width and height shrink both: any smaller, and nobody could read a page that was photographed.
    const factor = Math.sqrt(maxUploadSize / size);
    const scale = (length: number) => Math.round(length * factor);
    const scaled = { width: scale(encoded.width), height: scale(encoded.height) };
    // Encodes the input again, not the first result, so that the losses don't add up. The size
    // isn't checked after this.
    return this.#tools.move((await this.#tools.encode(path, uploadQuality, scaled)).path, path);
  }

  async compressImage(path: string): Promise<string> {
    const size = await this.#tools.sizeOf(path);
    if (size < minCompressSize) return path;
    // Exactly 500,000 bytes still gets 0.8.
    const encoded = await this.#tools.encode(path, size > largeSize ? 0.7 : 0.8);
    return this.#tools.move(encoded.path, outputPath(path));
  }
}

/** "photo_out.jpg" for "photo.jpg" */
function outputPath(path: string): string {
  // Finds ".jpg" and ".jpeg" alike; "photo.png" becomes "photo.png_out.jpg".
  const dot = path.lastIndexOf('.jp');
  return dot < 0 ? `${path}_out.jpg` : `${path.slice(0, dot)}_out${path.slice(dot)}`;
}
