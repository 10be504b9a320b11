import type { SarvoCore } from 'sarvo_core';
import { signInEntry } from 'tiro_auth';
import { DeeplinkQueueToken } from './DeeplinkQueue.ts';
import { NavigationHistoryToken } from './NavigationHistory.ts';

/** A guest leaves the sign-in screens, and what they were to sign in for. */
export function continueAsGuest(core: SarvoCore): void {
  const { di, navigator } = core;
  const links = di.get(DeeplinkQueueToken);
  for (const link of links.waiting)
    if (link.link.includes('repayment/contract_selection')) links.remove(link);
  const { names } = di.get(NavigationHistoryToken);
  const { routeName } = signInEntry(core);
  // The old sign-in closes by itself, unless the crossroads stand below it.
  const isLeft = routeName === 'authentication-initial' || names.includes('crossroads');
  if (isLeft && names.includes(routeName) && navigator.canPop()) navigator.pop();
}
