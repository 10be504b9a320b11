/*
 * Builds image addresses from an id and a base, which a feature flag's value can replace while the
 * app runs.
 */
import { filter, startWith, switchMap } from 'rxjs';
import type { IFeatureFlagRepository } from 'sarvo_shared_core';
import type { ImageServiceBase } from './ImageServiceBase.ts';

const baseUrlFlag = 'us_81908_image_base_url';

export class ImageServiceProd implements ImageServiceBase {
  readonly #defaultBaseUrl: string;
  #override: string | undefined;

  constructor(featureFlags: IFeatureFlagRepository, defaultBaseUrl: string) {
    this.#defaultBaseUrl = defaultBaseUrl;
    featureFlags.changes
      .pipe(
        startWith(undefined),
        filter(() => featureFlags.isEnabledCached(baseUrlFlag)),
        switchMap(() => featureFlags.getFeatureFlagValue(baseUrlFlag)),
      )
      .subscribe((value) => {
        this.#override = value.unwrapOr(undefined);
      });
  }

  getUrlFromId(id: string | null): string | null {
    return id === null ? null : `${this.#override ?? this.#defaultBaseUrl}/${id}/`;
  }
}
