/*
 * Drives the vendor's SDK for selfies and documents. prepare first waits for a release that may
 * still be running, then starts the SDK unless it is up already. takeSelfie relies on its caller
 * having called prepare, while takeDocument calls it itself. The pending release belongs to the
 * module and not to one object, because different camera objects drive the same SDK.
 */
import { adoptPicture } from 'sarvo_camera/parts';
import type { ILocalizationRepository } from 'sarvo_localizations';
import type { ILivenessCamera, LivenessSelfie } from '../../domain/selfie/ILivenessCamera.ts';

/** The plugin of the vendor's SDK, in its own words. */
export interface VendorPlugin {
  isInitialized(): Promise<boolean | null>;
  initialize(): Promise<boolean | null>;
  startPassiveLiveness(settings: {
    readonly languageCode: string;
    readonly countryCode: string;
    readonly guidelineFlag: boolean;
    readonly threshold: number;
  }): Promise<VendorAnswer | null>;
  startDocumentCapture(settings: {
    readonly documentSide: string;
    readonly languageCode: string;
    readonly countryCode: string;
    readonly guidelineFlag: boolean;
    readonly cropGreenFrame: boolean;
  }): Promise<{ readonly documentPhotoUri?: string } | null>;
  deinitialize(): Promise<boolean | null>;
}

interface VendorAnswer extends Omit<LivenessSelfie, 'picture'> {
  readonly passiveLivenessPhotoUri?: string;
}

/** Done once the SDK has let go of what the last selfie screen needed. */
let release: Promise<unknown> = Promise.resolve();

/** The vendor's SDK shows its own camera, in the customer's language. */
export class VendorCamera implements ILivenessCamera {
  readonly givesScores = true;
  readonly #plugin: VendorPlugin;
  readonly #localization: Pick<ILocalizationRepository, 'loadSelectedLocale'>;

  constructor(plugin: VendorPlugin, localization: Pick<ILocalizationRepository, 'loadSelectedLocale'>) {
    this.#plugin = plugin;
    this.#localization = localization;
  }

  async prepare(): Promise<boolean> {
    // Without this wait, isInitialized could still answer true while deinitialize is at work, and
    // the SDK would be gone once the new camera needs it.
    await release;
    return (await this.#plugin.isInitialized()) === true || (await this.#plugin.initialize()) === true;
  }

  async takeSelfie(threshold: number): Promise<LivenessSelfie | undefined> {
    const answer = await this.#plugin.startPassiveLiveness({ ...(await this.#guidance()), threshold });
    // Without a photo the scores are dropped too, since they would describe nothing.
    if (!answer?.passiveLivenessPhotoUri) return undefined;
    const { passiveLivenessPhotoUri, ...scores } = answer;
    return { ...scores, picture: await adoptPicture(passiveLivenessPhotoUri) };
  }

  /** `documentSide`: what the customer calls it. */
  async takeDocument(documentSide: string, cropGreenFrame: boolean): Promise<string | undefined> {
    // Throws, because undefined already means that no picture was taken.
    if (!(await this.prepare())) throw new Error('The SDK is not ready');
    const settings = { ...(await this.#guidance()), documentSide, cropGreenFrame };
    const picture = (await this.#plugin.startDocumentCapture(settings))?.documentPhotoUri;
    return picture && adoptPicture(picture);
  }

  release(): void {
    // A failure is swallowed here because prepare awaits this promise: a rejection would keep the
    // next camera from opening.
    release = this.#plugin.deinitialize().catch(() => {});
  }

  async #guidance() {
    const locale = await this.#localization.loadSelectedLocale();
    return {
      languageCode: locale?.languageCode ?? 'en',
      countryCode: locale?.countryCode ?? 'VN',
      guidelineFlag: true,
    };
  }
}
