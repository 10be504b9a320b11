import type { CameraType } from '../domain/CameraType.ts';
import { adoptPicture, deletePicture } from './pictures.ts';

interface Photo {
  readonly uri: string;
  readonly width: number;
  readonly height: number;
}

/** Written anew without what the camera noted in it, such as the place. Gives where it lies now. */
export async function develop({ uri, width, height }: Photo, type: CameraType): Promise<string> {
  // A phone may end the app over a large picture: from here, the next start deletes it.
  const original = await adoptPicture(uri);
  try {
    const { FlipType, ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
    const picture = ImageManipulator.manipulate(original);
    if (type === 'selfie') {
      // As in a mirror, and the middle of an upright picture.
      const side = Math.min(width, height);
      picture
        .flip(FlipType.Horizontal)
        .crop({ originX: 0, originY: (height - side) / 2, width, height: side });
    }
    const saved = await (await picture.renderAsync()).saveAsync({ compress: 1, format: SaveFormat.JPEG });
    return await adoptPicture(saved.uri);
  } finally {
    await deletePicture(original);
  }
}
