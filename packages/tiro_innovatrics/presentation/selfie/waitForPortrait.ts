import { wait } from 'sarvo_bloc';
import type { FaceProblem } from 'sarvo_camera/parts';

/** What a picture shows. "unknown": nobody can tell. */
export type FaceSeen = 'portrait' | FaceProblem | 'unknown';

interface PortraitSearch {
  readonly takePicture: () => Promise<string>;
  readonly look: (picture: string) => Promise<FaceSeen>;
  readonly deletePicture: (picture: string) => Promise<void>;
  /** Told after each picture that is not the one. */
  readonly onSeen: (seen: FaceSeen) => void;
  readonly signal: AbortSignal;
}

/** Looking for faces costs more than a cheap phone can do all the time. */
const pause = 400;

/** Gives the second portrait in a row: by then the customer holds still. None where no faces can be found at all. */
export async function waitForPortrait(search: PortraitSearch): Promise<string | undefined> {
  const { takePicture, look, deletePicture, onSeen, signal } = search;
  let before: FaceSeen | undefined;
  while (!signal.aborted && before !== 'unknown') {
    const picture = await takePicture();
    const seen = await look(picture);
    if (seen === 'portrait' && before === 'portrait' && !signal.aborted) return picture;
    await deletePicture(picture);
    if (signal.aborted) return undefined;
    before = seen;
    onSeen(seen);
    await wait(pause);
  }
  return undefined;
}
