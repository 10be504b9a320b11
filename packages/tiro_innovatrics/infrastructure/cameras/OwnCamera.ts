import { waitAtMost } from 'sarvo_bloc';
import type { FaceDetector } from 'sarvo_camera/parts';
import type { SarvoNavigator } from 'sarvo_core';
import { InnovatricsScreens } from '../../domain/screens.ts';
import type { ILivenessCamera, LivenessSelfie } from '../../domain/selfie/ILivenessCamera.ts';

/** In milliseconds. Browsers bring some megabytes before they can find faces. */
const longestWait = 3000;

/**
 * Stands in where a build lacks the vendor's SDK: the app's own camera takes the picture once it shows one face.
 * It can't tell a living one from a photo: the back-end sees by the missing scores that nobody did.
 */
export class OwnCamera implements ILivenessCamera {
  readonly givesScores = false;
  readonly #navigator: SarvoNavigator;
  readonly #faces: Pick<FaceDetector, 'prepare'>;

  constructor(navigator: SarvoNavigator, faces: Pick<FaceDetector, 'prepare'>) {
    this.#navigator = navigator;
    this.#faces = faces;
  }

  /** Where no faces can be found, or not yet, the customer presses the shutter. */
  async prepare(): Promise<boolean> {
    await waitAtMost(longestWait, this.#faces.prepare());
    return true;
  }

  async takeSelfie(): Promise<LivenessSelfie | undefined> {
    const picture = await this.#navigator.pushTyped(InnovatricsScreens.FaceCaptureScreen);
    return picture ? { picture } : undefined;
  }

  release(): void {}
}
