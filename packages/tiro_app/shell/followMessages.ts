import type { LogoutReason } from 'sarvo_auth';
import type { SarvoCore } from 'sarvo_core';
import { IPushMessages, type PushMessage } from 'sarvo_shared';
import { navigateToLogoutScreen } from 'tiro_auth';
import { DeeplinkResolverBlocToken, DeeplinkResolverEvent } from 'tiro_config';
import { DeeplinkModel, Screens } from 'tiro_domain';
import { goHome, isInJourney } from './goHome.ts';

const logoutReasons: Partial<Record<string, LogoutReason>> = {
  authSignedInOnOtherDevice: 'signedInOnOtherDevice',
  authLogoutPhoneUpdated: 'phoneUpdated',
};

/** Signs out where a push message says so, and opens what a tapped one is about. */
export function followMessages(core: SarvoCore): void {
  const { received, tapped } = core.di.get(IPushMessages);
  const reasonIn = ({ data }: PushMessage) => logoutReasons[data?.notificationType ?? ''];
  received.subscribe((message) => {
    const reason = reasonIn(message);
    if (reason) navigateToLogoutScreen(core, reason);
  });
  tapped.subscribe((message) => {
    const reason = reasonIn(message);
    if (reason) navigateToLogoutScreen(core, reason);
    else open(core, message);
  });
}

function open(core: SarvoCore, message: PushMessage): void {
  const link = linkOf(message);
  if (link !== undefined) {
    const model = new DeeplinkModel(link, { messageId: message.data?.msId, message });
    core.di.get(DeeplinkResolverBlocToken).add(DeeplinkResolverEvent.openDeeplink(model));
  } else if (isAboutProduct(message)) {
    void openProduct(core);
  }
}

function linkOf({ data }: PushMessage): string | undefined {
  const hasItem = data?.inboxItemId !== undefined;
  switch (data?.notificationType) {
    case 'messagingInboxMessage':
      return hasItem ? '/inboxmsg' : '/inbox';
    case 'orderStateChanged':
      return undefined;
    case 'deeplink':
      return data.deeplink;
    default:
      return hasItem && !hasProduct(data) ? '/inboxmsg' : undefined;
  }
}

const hasProduct = (data: PushMessage['data']) => data?.payload !== undefined && 'productId' in data.payload;

function isAboutProduct({ data }: PushMessage): boolean {
  if (data?.notificationType === 'deeplink') return false;
  return (
    hasProduct(data) && (data?.notificationType !== 'orderStateChanged' || data.orderState === 'cancelled')
  );
}

async function openProduct({ navigator }: SarvoCore): Promise<void> {
  await navigator.pushTyped(Screens.ProductDetailScreen);
  if (!isInJourney(navigator)) goHome(navigator);
}
