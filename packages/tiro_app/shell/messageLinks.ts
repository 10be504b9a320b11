import { AuthBlocToken, IIdentityRepository } from 'sarvo_auth';
import type { SarvoCore } from 'sarvo_core';
import { type CurrentUser, isGuest } from 'sarvo_shared_core';
import { DeeplinkResolverBlocToken, DeeplinkResolverEvent } from 'tiro_config';
import { DeeplinkModel } from 'tiro_domain';
import { HomeEventsToken } from 'tiro_home_core';

/**
 * Opens the links of push messages, each for the customer whom it came for. One that still waits when they have to
 * sign in goes on waiting for them, and opens nothing for anybody else.
 */
export function messageLinks({ di }: Pick<SarvoCore, 'di'>) {
  const resolver = di.get(DeeplinkResolverBlocToken);
  let user: CurrentUser | undefined;
  /** Those of this session. */
  let opened: readonly DeeplinkModel[] = [];
  let kept: { readonly deeplink: DeeplinkModel; readonly userId: string | undefined } | undefined;

  const open = (deeplink: DeeplinkModel) => {
    opened = [...opened, deeplink];
    kept = undefined;
    resolver.add(DeeplinkResolverEvent.openDeeplink(deeplink));
  };
  const identity = di.get(IIdentityRepository).streamIdentity();
  identity.subscribe((next) => {
    user = next;
  });
  di.get(AuthBlocToken).transitions.subscribe(({ next }) => {
    if (next.status !== 'isLoading') return;
    const waiting = opened.find((it) => it === resolver.pendingDeeplink);
    if (waiting) kept = { deeplink: waiting, userId: user?.id };
    opened.forEach((it) => void resolver.forget(it));
    opened = [];
  });
  di.get(HomeEventsToken).opened.subscribe(() => {
    if (kept === undefined || user === undefined || isGuest(user)) return;
    const { deeplink, userId } = kept;
    kept = undefined;
    // The resolver has forgotten the one before.
    if (userId === user.id) open(new DeeplinkModel(deeplink.link, deeplink));
  });
  return { open };
}
