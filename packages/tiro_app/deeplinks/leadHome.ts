import type { SarvoCore } from 'sarvo_core';
import { askToLeave, mayLeaveAll } from 'sarvo_ui';
import type { MainScreenArguments } from 'tiro_domain';
import { L10nTiroApp } from '../l10n/L10nTiroApp.ts';
import { goHome, isInJourney } from '../shell/goHome.ts';
import type { Open } from './LinkContext.ts';

/** Whoever is in the middle of an application or a signature, or has entered something, decides whether to leave it. */
async function mayLeave({ navigator }: SarvoCore): Promise<boolean> {
  if (!isInJourney(navigator)) return mayLeaveAll(navigator);
  const { leaveJourneyTitle: title, leaveJourneyText: text } = L10nTiroApp;
  return askToLeave(navigator, { title, text });
}

export async function leadHome(core: SarvoCore, screenArguments?: MainScreenArguments): Promise<void> {
  if (await mayLeave(core)) goHome(core.navigator, screenArguments);
}

/** Opens an application. One that stayed open below it would not know what becomes of it. */
export const alone =
  (open: Open): Open =>
  async (context) => {
    const { core } = context;
    if (isInJourney(core.navigator)) {
      if (!(await mayLeave(core))) return;
      goHome(core.navigator);
    }
    await open(context);
  };
