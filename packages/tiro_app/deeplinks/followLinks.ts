import { filter } from 'rxjs';
import type { SarvoCore, ServiceLocator } from 'sarvo_core';
import { EventTrackingService, IAppsflyerService, INewPendingActionsRepository } from 'sarvo_shared_core';
import { SignInCallbacks } from 'tiro_auth';
import { hosts } from 'tiro_config';
import { keepGatewayAnswer } from 'tiro_self_service_core';
import { keepBillAnswer } from 'tiro_transactions';
import { continueAsGuest } from './continueAsGuest.ts';
import { DeeplinkModel } from './DeeplinkModel.ts';
import { DeeplinkQueueToken } from './DeeplinkQueue.ts';
import { deeplinkUrl } from './deeplinkUrl.ts';
import { readDynamicLink } from './dynamicLinks.ts';
import { NavigationHistoryToken } from './NavigationHistory.ts';
import { platformLinks } from './platformLinks';
import { tellLinkProblem } from './tellLinkProblem.ts';

/** Takes all links that come from outside, and the actions that customers tap. Messages bring theirs themselves. */
export function followLinks(core: SarvoCore): void {
  const { di, navigator } = core;
  const links = di.get(DeeplinkQueueToken);
  const open = (link: string) => links.add(new DeeplinkModel(link));
  const history = di.get(NavigationHistoryToken);
  navigator.stack.observers.add(history);
  const callbacks = di.get(SignInCallbacks);
  callbacks.onContinueAsGuest = async () => continueAsGuest(core);
  // Who is home again has turned back from the sign-in: whoever signs in later may be somebody else.
  navigator.stack.changes.pipe(filter(() => history.top === 'home_screen')).subscribe(() => {
    callbacks.onComplete = undefined;
  });

  platformLinks.subscribe(async (received) => {
    const link = readLink(di, received);
    if (link === undefined) return;
    // What was said of a payment can't wait for its turn: who has paid may close the app before they unlock it.
    await keepBillAnswer(di, link);
    await keepGatewayAnswer(di, link);
    open(link);
  });
  di.getIfRegistered(IAppsflyerService)?.setDeeplinkHandler(open);
  di.getIfRegistered(INewPendingActionsRepository)?.opening.subscribe((action) =>
    open(deeplinkUrl(hosts.webBaseUrl, action)),
  );
}

/** Some lead to the store where the app is missing, and hold what it opens. */
function readLink(di: ServiceLocator, received: string): string | undefined {
  const prefix = hosts.dynamicLinkPrefix;
  if (!prefix || !received.startsWith(prefix)) return received;
  const link = readDynamicLink(received);
  if (link === undefined) void tellLinkProblem();
  else di.getIfRegistered(EventTrackingService)?.trackCampaignFromUrl(link);
  return link;
}
