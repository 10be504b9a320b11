interface PortraitSearch {
  readonly takePicture: () => Promise<string>;
  readonly hasMatchingFace: (picture: string) => Promise<boolean>;
  readonly deletePicture: (picture: string) => Promise<void>;
  /** Told after each picture whether it showed a face. */
  readonly onSeen: (hasFace: boolean) => void;
  readonly signal: AbortSignal;
}

/** Looking for faces costs more than a cheap phone can do all the time. */
const pause = 400;

/** Gives the second picture in a row that shows a face: by then the customer holds still. */
export async function waitForPortrait(search: PortraitSearch): Promise<string | undefined> {
  const { takePicture, hasMatchingFace, deletePicture, onSeen, signal } = search;
  let hadFace = false;
  while (!signal.aborted) {
    const picture = await takePicture();
    const hasFace = await hasMatchingFace(picture);
    if (hasFace && hadFace && !signal.aborted) return picture;
    await deletePicture(picture);
    if (signal.aborted) return undefined;
    hadFace = hasFace;
    onSeen(hasFace);
    await new Promise((resolve) => setTimeout(resolve, pause));
  }
  return undefined;
}
