/*
 * Gives the functions that open links the app's core, the link and two questions, whose
 * repositories are looked up each time they are asked.
 */
import type { SarvoCore } from 'sarvo_core';
import { type FeatureFlagKey, ICurrentUserRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
import type { OpenedDeeplink } from './OpenedDeeplink.ts';

/** Opens the screen of a link. */
export type Open = (context: DeeplinkContext) => unknown;

export class DeeplinkContext {
  readonly core: SarvoCore;
  readonly link: OpenedDeeplink;

  constructor(core: SarvoCore, link: OpenedDeeplink) {
    this.core = core;
    this.link = link;
  }

  readonly isOn = (flag: FeatureFlagKey): boolean =>
    this.core.di.get(IFeatureFlagRepository).isEnabledCached(flag);

  /**
   * Has to be awaited: a condition on the bare promise would take every customer for a guest.
   */
  readonly isGuest = (): Promise<boolean> =>
    this.core.di.get(ICurrentUserRepository).isCurrentUserAnonymous();
}
