import type { IImageProcessor } from 'kub_platform';
import { deletePicture } from 'sarvo_camera/parts';

/**
 * Slow connections would take minutes for what a camera gives. Says where the smaller picture lies; where there is
 * none, the large one is gone too.
 */
export async function shrink(
  picture: string,
  images: Pick<IImageProcessor, 'compressImage'>,
): Promise<string> {
  let smaller: string | undefined;
  try {
    smaller = await images.compressImage(picture);
    return smaller;
  } finally {
    if (smaller !== picture) await deletePicture(picture);
  }
}
