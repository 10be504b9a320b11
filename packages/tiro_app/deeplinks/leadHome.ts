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

/** Opens an application. One that stayed open below it would not know what becomes of it. */
export const alone =
  (open: Open): Open =>
  async (context) => {
    const { core } = context;
    if (!isInJourney(core.navigator) || (await leadHome(core))) await open(context);
  };
