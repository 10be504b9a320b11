import type { SarvoCore } from 'sarvo_core';
import { type FeatureFlagKey, IFeatureFlagRepository } from 'sarvo_shared_core';
import { type DeeplinkResolverBloc, DeeplinkResolverBlocToken } from 'tiro_config';
import type { OpenedLink } from './OpenedLink.ts';

/** Opens the screen of a link. */
export type Open = (context: LinkContext) => unknown;

export class LinkContext {
  readonly core: SarvoCore;
  readonly link: OpenedLink;
  readonly resolver: DeeplinkResolverBloc;

  constructor(core: SarvoCore, link: OpenedLink) {
    this.core = core;
    this.link = link;
    this.resolver = core.di.get(DeeplinkResolverBlocToken);
  }

  readonly isOn = (flag: FeatureFlagKey): boolean =>
    this.core.di.get(IFeatureFlagRepository).isEnabledCached(flag);
}
