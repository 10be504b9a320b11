/*
 * Sets going what runs beside the screens: a measurement of the start, an observer of the
 * navigation stack, and a row of followers that each get the same core. It takes its services from
 * the locator at once, so they have to be registered before the call. Nothing is returned to stop
 * any of it with, so one call per app is enough.
 */
import { OrientationService } from 'kub_platform';
import type { SarvoCore } from 'sarvo_core';
import { ScreenNameRouterObserver } from 'sarvo_shared';
import { GlobalTrackingProperties, Logger, SarvoTrackingServiceToken } from 'sarvo_shared_core';
import { StartupMeasurementServiceToken, UserAuthorizationRepositoryToken } from 'tiro_tracking';
import { followLinks } from '../deeplinks/followLinks.ts';
import { followLanguage } from './followLanguage.ts';
import { followLifecycle } from './followLifecycle.ts';
import { followLock } from './followLock.ts';
import { followMessages } from './followMessages.ts';
import { followOrders } from './followOrders.ts';
import { followSession } from './followSession.ts';
import { followUpdates } from './followUpdates.ts';
import { nameWindow } from './nameWindow';
import { refreshCards } from './refreshCards.ts';

/** What the app does by itself, whichever screen is open. It lives as long as the app, outside the component tree. */
export function startShell(core: SarvoCore): void {
  const { di, navigator } = core;
  di.get(StartupMeasurementServiceToken).startMeasure();
  navigator.stack.observers.add(
    new ScreenNameRouterObserver({
      tracking: di.getIfRegistered(SarvoTrackingServiceToken),
      properties: di.get(GlobalTrackingProperties),
      logger: di.get(Logger),
    }),
  );
  // Not awaited, so neither the orientation nor the window's name holds up the followers.
  void OrientationService.lockPortrait();
  void nameWindow();
  followLanguage(core);
  di.get(UserAuthorizationRepositoryToken).init();
  followSession(core);
  followLock(core);
  followLifecycle(core);
  followUpdates(core);
  followMessages(core);
  followOrders(core);
  refreshCards(core);
  followLinks(core);
}
