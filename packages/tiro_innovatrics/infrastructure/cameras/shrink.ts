import type { IImageProcessor } from 'kub_platform';
import { deletePicture } from 'sarvo_camera/parts';

/** Slow connections would take minutes for what a camera gives. Says where the smaller picture lies. */
export async function shrink(
  picture: string,
  images: Pick<IImageProcessor, 'compressImage'>,
): Promise<string> {
  const smaller = await images.compressImage(picture);
  if (smaller !== picture) await deletePicture(picture);
  return smaller;
}
