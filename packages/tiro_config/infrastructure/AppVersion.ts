/*
 * Decides whether the installed app is too old, by comparing the platform's package version with a
 * minimum from the feature flags. Each change of the flags triggers a fresh comparison, whose
 * answer goes out through updates. Asking isForceUpdateNeeded directly returns the answer without
 * telling the subscribers.
 */
import type { IPlatformService } from 'kub_platform';
import { type Observable, Subject } from 'rxjs';
import type { IAppVersion, IFeatureFlagRepository } from 'sarvo_shared_core';

interface AppVersionOptions {
  readonly platform: IPlatformService;
  readonly flags: IFeatureFlagRepository;
  readonly appStoreId: string;
  readonly googlePlayId: string;
}

const minimumKey = 'tiro.min_required_version';

/** Compares the installed version with the oldest that the lender still serves, whenever the flags change. */
export class AppVersion implements IAppVersion {
  readonly appStoreId: string;
  readonly googlePlayId: string;
  readonly #platform: IPlatformService;
  readonly #flags: IFeatureFlagRepository;
  /**
   * A plain Subject keeps no last value: a late subscriber hears nothing until the next update.
   */
  readonly #updates = new Subject<boolean>();

  constructor({ platform, flags, appStoreId, googlePlayId }: AppVersionOptions) {
    this.appStoreId = appStoreId;
    this.googlePlayId = googlePlayId;
    this.#platform = platform;
    this.#flags = flags;
    flags.changes.subscribe(async () => this.update(await this.isForceUpdateNeeded()));
  }

  get updates(): Observable<boolean> {
    return this.#updates;
  }

  async isForceUpdateNeeded(): Promise<boolean> {
    const { version } = await this.#platform.getPackageInfo();
    // A flag that can't be read becomes undefined, and then no update is forced.
    const minimum = (await this.#flags.getFeatureFlagValue(minimumKey)).unwrapOr(undefined);
    return minimum !== undefined && isOlder(version, minimum);
  }

  update(isNeeded: boolean): void {
    this.#updates.next(isNeeded);
  }
}

/** Versions are compared part by part; one that is missing or no number counts as 0. */
function isOlder(version: string, other: string): boolean {
  // A suffix makes the whole part 0: "3.9.1-beta" gives 3, 9, 0 and so is older than 3.9.1.
  const parts = (text: string) => text.split('.').map((part) => (/^\d+$/.test(part) ? Number(part) : 0));
  const own = parts(version);
  const others = parts(other);
  const length = Math.max(own.length, others.length);
  for (let index = 0; index < length; index++) {
    const difference = (others[index] ?? 0) - (own[index] ?? 0);
    // The first unequal part decides. For 3.10.0 against 3.9.5 the second difference is 9 - 10 =
    // -1, so the last parts aren't looked at.
    if (difference !== 0) return difference > 0;
  }
  return false;
}
