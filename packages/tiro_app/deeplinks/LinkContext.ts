/*
 * Carries the app's core and one opened link to the functions that open screens, and answers their
 * questions about flags and guests.
 */
import type { SarvoCore } from 'sarvo_core';
import { type FeatureFlagKey, ICurrentUserRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
import type { OpenedLink } from './OpenedLink.ts';

/** Opens the screen of a link. */
export type Open = (context: LinkContext) => unknown;

export class LinkContext {
  readonly core: SarvoCore;
  readonly link: OpenedLink;

  constructor(core: SarvoCore, link: OpenedLink) {
    this.core = core;
    this.link = link;
  }

  /**
   * An arrow field keeps its `this` when a target destructures it from the context.
   */
  readonly isOn = (flag: FeatureFlagKey): boolean =>
    this.core.di.get(IFeatureFlagRepository).isEnabledCached(flag);

  readonly isGuest = (): Promise<boolean> =>
    this.core.di.get(ICurrentUserRepository).isCurrentUserAnonymous();
}
