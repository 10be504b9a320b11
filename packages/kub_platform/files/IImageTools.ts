interface ImageSize {
  readonly width: number;
  readonly height: number;
}

interface EncodedImage extends ImageSize {
  readonly path: string;
}

/** The platform's way with pictures. */
export interface IImageTools {
  /** In bytes. */
  sizeOf(path: string): Promise<number>;
  /** A new JPEG file of the picture, in its own size unless told another. `quality` is at most 1. */
  encode(path: string, quality: number, size?: ImageSize): Promise<EncodedImage>;
  /** Puts the file in another's place, where files have places, and says where it is now. */
  move(path: string, to: string): Promise<string>;
}
