import type { SarvoCore } from 'sarvo_core';
import { IAppLock } from 'sarvo_shared';
import { IAppStateRepository, ICurrentUserRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
import { IAppFeedback } from 'tiro_domain';

/** Locks the app that is left alone. Whoever comes back is asked for their opinion. */
export function followLock(core: SarvoCore): void {
  const lock = core.di.get(IAppLock);
  lock.setupInactivityLock();
  lock.transitions.subscribe(({ previous, next }) => {
    if (previous.locked && !next.locked) void askForFeedback(core);
  });
}

const generalFeedbackFlags = [
  'us_64046_general_feedback_flow',
  'us_64046_show_appfeedback_on_start',
] as const;

/** At the third unlock on home about the app, at others about a journey that the customer finished. */
async function askForFeedback({ di, navigator }: SarvoCore): Promise<void> {
  // Signing out unlocks the app too.
  if (await di.get(ICurrentUserRepository).isCurrentUserAnonymous()) return;
  // Nobody is asked in the midst of something else: many left the app only to read a code that it waits for.
  const isBusy = () => navigator.canPop();
  if (isBusy()) return;
  const feedback = di.getIfRegistered(IAppFeedback);
  const flags = di.get(IFeatureFlagRepository);
  if (generalFeedbackFlags.every((flag) => flags.isEnabledCached(flag))) {
    const appState = di.get(IAppStateRepository);
    await appState.setUnlockCounter();
    if ((await appState.getUnlockCounter()) === 3) {
      setTimeout(() => isBusy() || feedback?.showGeneralFeedback(), 1000);
      return;
    }
  }
  const journeyId = await feedback?.getJourneyToComplete();
  if (journeyId) setTimeout(() => isBusy() || feedback?.showFeedback(journeyId), 1000);
}
