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

/** Why a picture is no portrait. That shows one person, and all of the face. */
export type FaceProblem = 'noFace' | 'severalFaces' | 'partOfFace';

/** So many pixels of a face may lie outside of the picture. */
const tolerance = 50;

export function faceProblemOf({ width, height, faces }: FacesInPicture): FaceProblem | undefined {
  const [face, another] = faces;
  if (face === undefined) return 'noFace';
  if (another !== undefined) return 'severalFaces';
  const { left, top, right, bottom, hasNose } = face;
  const isInside =
    left >= -tolerance && top >= -tolerance && right <= width + tolerance && bottom <= height + tolerance;
  return isInside && hasNose ? undefined : 'partOfFace';
}
