/*
 * Passes links through the resolver in two halves. Those that the platform delivers go in as
 * events, and whatever deeplink a transition then carries is opened on the navigator. The
 * transitions are subscribed to before the first link is taken, so that none goes by unheard.
 */
import type { SarvoCore } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { Logger } from 'sarvo_shared_core';
import { DeeplinkResolverBlocToken, DeeplinkResolverEvent, hosts, SignInCallbacks } from 'tiro_config';
import { DeeplinkModel } from 'tiro_domain';
import { platformLinks } from '../deeplinks/platformLinks';
import { continueAsGuest } from './continueAsGuest.ts';
import { tellLinkProblem } from './tellLinkProblem.ts';

/** Takes the platform's links, and opens the screens of those whose time has come. */
export function followDeeplinks(core: SarvoCore): void {
  const resolver = core.di.get(DeeplinkResolverBlocToken);
  const callbacks = core.di.get(SignInCallbacks);
  resolver.transitions.subscribe(async ({ next: { deeplink, isError } }) => {
    if (isError) void tellLinkProblem();
    // Set only while there is none, and only for a guest. The callback removes itself before it
    // runs, so it works once, and a later transition can set a new one.
    if (!callbacks.onContinueAsGuest && (await resolver.isCurrentUserAnonymous())) {
      callbacks.onContinueAsGuest = async () => {
        callbacks.onContinueAsGuest = undefined;
        continueAsGuest(core);
      };
    }
    if (deeplink) await open(core, deeplink);
  });
  void takeLinks(core);
}

/** The rules load with the first link. */
async function open(core: SarvoCore, deeplink: DeeplinkModel): Promise<void> {
  const { openLink } = await import('../deeplinks/openLink.ts');
  await Messages.ready();
  core.navigator.stack.interruptions.next();
  await openLink(core, deeplink);
}

async function takeLinks({ di }: SarvoCore): Promise<void> {
  const take = (link: string) => {
    // Dynamic links hold another, which their service reads.
    if (hosts.dynamicLinkPrefix && link.startsWith(hosts.dynamicLinkPrefix)) return;
    di.get(DeeplinkResolverBlocToken).add(DeeplinkResolverEvent.proceed(new DeeplinkModel(link)));
  };
  // Subscribed before the wait for the initial link, so that one arriving meanwhile is not missed.
  platformLinks.received.subscribe(take);
  try {
    // A failure here is only logged: links received later are still taken.
    const link = await platformLinks.getInitialLink();
    if (link) take(link);
  } catch (error) {
    di.get(Logger).e('The link that started the app cannot be read', error);
  }
}
