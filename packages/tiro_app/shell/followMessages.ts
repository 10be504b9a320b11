import { KubPlatform } from 'kub_platform';
import { IIdentityRepository, type LogoutReason } from 'sarvo_auth';
import type { SarvoCore } from 'sarvo_core';
import { type MessageOpens, type MessageType, messageTypes } from 'sarvo_messaging';
import { IPushMessages, type PushMessage } from 'sarvo_shared';
import { customerIdOf, ICurrentUserRepository } from 'sarvo_shared_core';
import { navigateToLogoutScreen } from 'tiro_auth';
import { DeeplinkModel } from '../deeplinks/DeeplinkModel.ts';
import { DeeplinkQueueToken } from '../deeplinks/DeeplinkQueue.ts';

const logoutReasons: Partial<Record<string, LogoutReason>> = {
  authSignedInOnOtherDevice: 'signedInOnOtherDevice',
  authLogoutPhoneUpdated: 'phoneUpdated',
};

/** Signs out where a push message says so, and opens what a tapped one is about. */
export function followMessages(core: SarvoCore): void {
  const { received, tapped } = core.di.get(IPushMessages);
  /** The messages that ended a session. Each is received once more when it is tapped. */
  const ended = new Set<string>();
  const signOutIfOver = async (reason: LogoutReason, id: string) => {
    if (!(await isSessionOver(core)) || ended.has(id)) return;
    ended.add(id);
    navigateToLogoutScreen(core, reason);
  };
  const open = async (link: string | undefined, message: PushMessage) => {
    if (!link) return;
    const messageId = message.data?.msId ?? message.id;
    // It came for whoever is signed in, and is to open nothing for the next one.
    const customerId = customerIdOf(await core.di.get(ICurrentUserRepository).getCurrentUser());
    core.di.get(DeeplinkQueueToken).add(new DeeplinkModel(link, { messageId, message, customerId }));
  };
  received.subscribe((message) => {
    const { id, isDataMessage, data } = message;
    const reason = logoutReasons[data?.notificationType ?? ''];
    if (reason) void signOutIfOver(reason, id);
    // What browsers hear goes to all of them at once, and is to lead nobody anywhere.
    const opensByItself = KubPlatform.os !== 'web' && isDataMessage && data?.notificationType === 'deeplink';
    if (opensByItself) void open(data.deeplink, message);
  });
  tapped.subscribe((message) => void open(linkOf(message), message));
}

/** A message may come late, when the customer has signed in here anew: only the back-end knows which session is over. */
async function isSessionOver({ di }: SarvoCore): Promise<boolean> {
  const reply = await di.get(IIdentityRepository).refreshToken({ updateClaims: true, updateUserData: false });
  return reply.isErr() && ['unauthorized', 'phoneUpdated'].includes(reply.error.case);
}

/** The link to what a tapped message is about. Links alone open screens, so that they all wait behind the lock. */
function linkOf({ data }: PushMessage): string | undefined {
  const item = data?.inboxItemId === undefined ? undefined : '/inboxmsg';
  // The app shows no single product, only what the lender offers.
  const product = data?.payload?.productId === undefined ? undefined : '/deals';
  const links: Record<MessageOpens, string | undefined> = {
    inbox: item ?? '/inbox',
    link: data?.deeplink,
    cancelledOrder: data?.orderState === 'cancelled' ? product : undefined,
    subject: item ?? product,
    nothing: undefined,
  };
  return links[messageTypes[(data?.notificationType ?? 'generic') as MessageType].opens];
}
