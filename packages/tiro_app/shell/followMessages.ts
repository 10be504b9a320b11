import { AuthBlocToken, type LogoutReason } from 'sarvo_auth';
import type { SarvoCore } from 'sarvo_core';
import { type MessageOpens, type MessageType, messageTypes } from 'sarvo_messaging';
import { IPushMessages, type PushMessage } from 'sarvo_shared';
import { navigateToLogoutScreen } from 'tiro_auth';
import { DeeplinkResolverBlocToken, DeeplinkResolverEvent } from 'tiro_config';
import { DeeplinkModel } from 'tiro_domain';

const logoutReasons: Partial<Record<string, LogoutReason>> = {
  authSignedInOnOtherDevice: 'signedInOnOtherDevice',
  authLogoutPhoneUpdated: 'phoneUpdated',
};

/** Signs out where a push message says so, and opens what a tapped one is about. */
export function followMessages(core: SarvoCore): void {
  const { di } = core;
  const { received, tapped } = di.get(IPushMessages);
  const resolver = di.get(DeeplinkResolverBlocToken);
  received.subscribe(({ data, hasOpenedApp }) => {
    const reason = logoutReasons[data?.notificationType ?? ''];
    // One that lay about until it was tapped speaks of a session that is over.
    if (reason && !hasOpenedApp) navigateToLogoutScreen(core, reason);
  });
  let last: DeeplinkModel | undefined;
  tapped.subscribe((message) => {
    const link = linkOf(message);
    if (link === undefined) return;
    last = new DeeplinkModel(link, { messageId: message.data?.msId, message });
    resolver.add(DeeplinkResolverEvent.openDeeplink(last));
  });
  // What waits behind the lock is not for whoever signs in instead.
  di.get(AuthBlocToken).transitions.subscribe(({ next }) => {
    if (next.status === 'isLoading' && last) resolver.forget(last);
  });
}

/** The link to what a tapped message is about. Links alone open screens, so that they all wait behind the lock. */
function linkOf({ data }: PushMessage): string | undefined {
  const item = data?.inboxItemId === undefined ? undefined : '/inboxmsg';
  const product = data?.payload?.productId === undefined ? undefined : '/messageproduct';
  const links: Record<MessageOpens, string | undefined> = {
    inbox: item ?? '/inbox',
    link: data?.deeplink,
    cancelledOrder: data?.orderState === 'cancelled' ? product : undefined,
    subject: product ?? item,
    nothing: undefined,
  };
  return links[messageTypes[(data?.notificationType ?? 'generic') as MessageType].opens];
}
