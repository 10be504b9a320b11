import type { Logger } from 'sarvo_shared_core';
import { type FaceProblem, type FacesInPicture, faceProblemOf } from './faces.ts';

/** The platform's way to find faces. */
export interface IFaceFinder {
  /** Loads what it needs. */
  prepare(): Promise<void>;
  find(picture: string): Promise<FacesInPicture>;
}

/** Looks at pictures on the device itself: none leaves it. */
export class FaceDetector {
  readonly #finder: IFaceFinder;
  readonly #logger: Pick<Logger, 'wtf'>;

  constructor(finder: IFaceFinder, logger: Pick<Logger, 'wtf'>) {
    this.#finder = finder;
    this.#logger = logger;
  }

  /** False where the device can't find faces at all. */
  async prepare(): Promise<boolean> {
    try {
      await this.#finder.prepare();
      return true;
    } catch (error) {
      this.#logger.wtf("Failed load face detection plugin'", error);
      return false;
    }
  }

  /** None in a portrait. "unknown": the device can't find faces in it, whether there are some or not. */
  async problemIn(picture: string): Promise<FaceProblem | 'unknown' | undefined> {
    try {
      return faceProblemOf(await this.#finder.find(picture));
    } catch (error) {
      this.#logger.wtf("Failed load face detection plugin'", error);
      return 'unknown';
    }
  }
}
