import type { SarvoCore } from 'sarvo_core';
import { askToLeave, mayLeaveAll } from 'sarvo_ui';
import type { MainScreenArguments } from 'tiro_domain';
import { L10nTiroApp } from '../l10n/L10nTiroApp.ts';
import { goHome, isInJourney } from '../shell/goHome.ts';
import type { Open } from './DeeplinkContext.ts';
import { DeeplinkQueueToken } from './DeeplinkQueue.ts';

/**
 * Whoever is in the middle of an application or a signature, or has entered something, decides whether to leave it.
 * Tells whether they are home.
 */
export function leadHome(
  { di, navigator }: SarvoCore,
  screenArguments?: MainScreenArguments,
): Promise<boolean> {
  const { leaveJourneyTitle: title, leaveJourneyText: text } = L10nTiroApp;
  return di.get(DeeplinkQueueToken).holdWhile(async () => {
    const mayLeave = isInJourney(navigator)
      ? await askToLeave(navigator, { title, text })
      : await mayLeaveAll(navigator);
    if (mayLeave) goHome(navigator, screenArguments);
    return mayLeave;
  });
}

/**
 * Opens what leads home when the customer leaves it, such as an application. What was typed below it would go with
 * that, and another application there would not know what became of it.
 */
export const alone =
  (open: Open): Open =>
  async (context) => {
    const { core } = context;
    const { navigator } = core;
    const isBusy = isInJourney(navigator) || navigator.stack.hasInput;
    if (!isBusy || (await leadHome(core))) await open(context);
  };
