/** In pixels of its picture. */
export interface Face {
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
  readonly hasNose: boolean;
}

export interface FacesInPicture {
  readonly width: number;
  readonly height: number;
  readonly faces: readonly Face[];
}

/** So many pixels of a face may lie outside of the picture. */
const tolerance = 50;

/** Whether the picture shows one person, and all of the face. */
export function isPortrait({ width, height, faces }: FacesInPicture): boolean {
  const [face, another] = faces;
  if (face === undefined || another !== undefined) return false;
  const { left, top, right, bottom, hasNose } = face;
  const isInside =
    left >= -tolerance && top >= -tolerance && right <= width + tolerance && bottom <= height + tolerance;
  return isInside && hasNose;
}
