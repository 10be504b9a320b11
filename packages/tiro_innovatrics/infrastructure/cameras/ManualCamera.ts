import type { IImageProcessor } from 'kub_platform';
import { CameraScreens } from 'sarvo_camera';
import { shrink } from 'sarvo_camera/parts';
import type { SarvoNavigator } from 'sarvo_core';
import type { ILivenessCamera, LivenessSelfie } from '../../domain/selfie/ILivenessCamera.ts';

/** In this way of taking selfies, the back-end expects numbers all the same. */
const noScores = {
  passiveLivenessScore: 0,
  passiveLivenessFaceDetectScore: 0,
  passiveLivenessGlassesScore: 0,
  passiveLivenessMaskScore: 0,
};

/** The customer presses the shutter, and nothing on the phone judges the picture. */
export class ManualCamera implements ILivenessCamera {
  readonly givesScores = false;
  readonly #navigator: SarvoNavigator;
  readonly #images: Pick<IImageProcessor, 'compressImage'>;

  constructor(navigator: SarvoNavigator, images: Pick<IImageProcessor, 'compressImage'>) {
    this.#navigator = navigator;
    this.#images = images;
  }

  async prepare(): Promise<boolean> {
    return true;
  }

  async takeSelfie(): Promise<LivenessSelfie | undefined> {
    const [picture] =
      (await this.#navigator.pushTyped(CameraScreens.CameraPreviewScreen, {
        arguments: { cameraType: 'selfie', returnOnCapture: true },
      })) ?? [];
    if (!picture) return undefined;
    return { picture: await shrink(picture, (it) => this.#images.compressImage(it)), ...noScores };
  }

  release(): void {}
}
