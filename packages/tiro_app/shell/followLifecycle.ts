import { inTurn } from 'sarvo_bloc';
import type { SarvoCore } from 'sarvo_core';
import { IAppLock, watchLifecycle } from 'sarvo_shared';
import { ICurrentUserRepository, Logger, SarvoTrackingServiceToken } from 'sarvo_shared_core';
import { setSecureWindow } from './secureWindow';

/** Hides a customer's data while the app is not in front, from other people and from the system's previews. */
export function followLifecycle({ di }: SarvoCore): void {
  const lock = di.get(IAppLock);
  const next = inTurn();
  /** The last call decides. None fails. */
  const secureWindow = (isSecure: boolean) =>
    next(async () => {
      // A guest has nothing to hide, and may be one only since the app went away.
      if (isSecure && (await di.get(ICurrentUserRepository).isCurrentUserAnonymous())) return;
      await setSecureWindow(isSecure);
    }).catch((error: unknown) => di.get(Logger).e('The window could not be secured', error));
  let wasAway = false;
  watchLifecycle({
    onInactive: () => {
      wasAway = true;
      lock.onInactive();
      void secureWindow(true);
    },
    onPaused: () => lock.onPaused(),
    onResumed: async () => {
      await secureWindow(false);
      lock.onResumed();
      if (!wasAway) return;
      wasAway = false;
      di.getIfRegistered(SarvoTrackingServiceToken)?.trackAnalyticsEvent({
        action: 'start_session',
        category: 'ga_session',
        label: 'app_in_background',
      });
    },
  });
}
