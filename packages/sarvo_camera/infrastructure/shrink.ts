import { deletePicture } from './pictures';

/**
 * Slow connections would take minutes for what a camera gives. Says where the smaller picture lies; where there is
 * none, the large one is gone too.
 */
export async function shrink(picture: string, make: (picture: string) => Promise<string>): Promise<string> {
  let smaller: string | undefined;
  try {
    smaller = await make(picture);
    return smaller;
  } finally {
    if (smaller !== picture) await deletePicture(picture);
  }
}
