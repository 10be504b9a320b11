/*
 * Adapts the plugin to the interface of a liveness camera: prepare asks whether the SDK is ready,
 * takeSelfie runs its camera and turns the answer into a picture with scores, and release lets the
 * SDK go. This class does not start the SDK, so prepare answers true only where it is initialised
 * already.
 */
import type { ILocalizationRepository } from 'sarvo_localizations';
import type { ILivenessCamera, LivenessSelfie } from '../domain/ILivenessCamera.ts';

/** The plugin of the vendor's SDK, in its own words. */
export interface VendorPlugin {
  isInitialized(): Promise<boolean | null>;
  startPassiveLiveness(settings: {
    readonly languageCode: string;
    readonly countryCode: string;
    readonly guidelineFlag: boolean;
    readonly threshold: number;
  }): Promise<VendorAnswer | null>;
  deinitialize(): Promise<boolean | null>;
}

interface VendorAnswer extends Omit<LivenessSelfie, 'picture'> {
  readonly passiveLivenessPhotoUri?: string;
}

/** The vendor's SDK shows its own camera, in the customer's language. */
export class VendorCamera implements ILivenessCamera {
  readonly #plugin: VendorPlugin;
  readonly #localization: Pick<ILocalizationRepository, 'loadSelectedLocale'>;

  constructor(plugin: VendorPlugin, localization: Pick<ILocalizationRepository, 'loadSelectedLocale'>) {
    this.#plugin = plugin;
    this.#localization = localization;
  }

  async prepare(): Promise<boolean> {
    // Null counts as not ready, since only a literal true passes.
    return (await this.#plugin.isInitialized()) === true;
  }

  async takeSelfie(threshold: number): Promise<LivenessSelfie | undefined> {
    const locale = await this.#localization.loadSelectedLocale();
    const answer = await this.#plugin.startPassiveLiveness({
      languageCode: locale?.languageCode ?? 'id',
      countryCode: locale?.countryCode ?? 'ID',
      guidelineFlag: true,
      threshold,
    });
    // No answer, or one without a photo, becomes undefined, so a caller gets either a selfie with
    // a picture or nothing.
    if (!answer?.passiveLivenessPhotoUri) return undefined;
    const { passiveLivenessPhotoUri: picture, ...scores } = answer;
    return { ...scores, picture };
  }

  release(): void {
    void this.#plugin.deinitialize();
  }
}
