/*
 * Ties what happens around home to what home does about it while the hook is mounted. Opening home
 * reports a view, initialises the pending actions and may run one named action. Coming back to the
 * app and a `pendingActionChanged` push both go through `events.returned`, whose subscription here
 * reloads the pending actions. State changes of the bloc then lead to the consent screen or to a
 * banner's address.
 */
import { useBlocListener } from 'sarvo_bloc';
import { type SarvoCore, useDependency, useEntry, useOnOpened, useSarvoCore, whenOnTop } from 'sarvo_core';
import {
  IPushMessages,
  newsOf,
  PendingActionsBlocToken,
  PendingActionsEvent,
  useComeBack,
} from 'sarvo_shared';
import { ICurrentUserRepository, IFeatureFlagRepository } from 'sarvo_shared_core';
import { useSubscription } from 'sarvo_ui';
import { IDeeplinkService, Screens } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import type { HomeBloc } from '../../application/home/HomeBloc.ts';
import { HomeEvent } from '../../application/home/HomeState.ts';
import { HomeEventsToken } from '../../domain/HomeEvents.ts';
import { TiroHomeSettings } from '../../domain/TiroHomeSettings.ts';
import { dashboardEvents } from '../../infrastructure/dashboardEvents.ts';

interface HomeEventsOptions {
  readonly bloc: HomeBloc;
  readonly homeAction: string | undefined;
}

/** What home does by itself while it is open. */
export function useHomeEvents({ bloc, homeAction }: HomeEventsOptions): void {
  const core = useSarvoCore();
  const { entry } = useEntry();
  const events = useDependency(HomeEventsToken);
  const pendingActions = useDependency(PendingActionsBlocToken);
  const { track } = useTracking(dashboardEvents);

  useOnOpened(() => {
    track('homeDashboardView');
    pendingActions.add(PendingActionsEvent.init());
    // Not awaited: loading the items and the user must not hold up the opening of home.
    if (homeAction) void openHomeAction(core, homeAction);
  });

  const loadPendingActions = () => pendingActions.add(PendingActionsEvent.load());
  useSubscription(events.returned, loadPendingActions);
  useSubscription(events.refreshed, loadPendingActions);
  // Emits the event instead of loading directly, so that whoever else listens to `returned` hears
  // of it too and the pending actions load once.
  useComeBack(() => events.returned.next());
  const changedActions = newsOf(
    useDependency(IPushMessages),
    ({ notificationType }) => notificationType === 'pendingActionChanged',
  );
  useSubscription(changedActions, () => events.returned.next());

  /** The back-end may say late that it is due, when the customer is busy above home. */
  const askForConsent = async () => {
    // A falsy answer means that home's entry did not get back on top, and the screen is then not
    // pushed.
    if (!(await whenOnTop(core.navigator, entry))) return;
    const consent = { eventCode: 'REGULAR', requestType: 'homepage' } as const;
    void core.navigator.pushTyped(Screens.LegalConsentScreen, { arguments: consent });
  };
  useBlocListener(bloc, (previous, next) => {
    // Reacts to the step from false to true, so later states that keep the flag set push no second
    // consent screen.
    if (!previous.showRegularLegalConsentCheck && next.showRegularLegalConsentCheck) {
      void askForConsent();
    }
    if (next.bannerUrl && next.bannerUrl !== previous.bannerUrl) {
      // An address opens when it differs from the previous one, so the bloc is asked to drop it.
      // Otherwise a second tap on the same banner would change nothing and open nothing.
      bloc.add(HomeEvent.setBannerUrl(undefined));
      void core.di.get(IDeeplinkService).deeplinkOrLaunch(next.bannerUrl);
    }
  });
}

async function openHomeAction(core: SarvoCore, homeAction: string): Promise<void> {
  const flags = core.di.get(IFeatureFlagRepository);
  const [itemsBuilder, user] = await Promise.all([
    core.di.get(TiroHomeSettings).loadActionBeltItemsBuilder(),
    core.di.get(ICurrentUserRepository).getCurrentUser(),
  ]);
  const items = itemsBuilder.build({
    core,
    user,
    isOn: (flag) => flags.isEnabledCached(flag),
  });
  // Case does not count: `PayNow` finds an item with the id `paynow`. An id that no built item has
  // does nothing.
  items.find(({ actionId }) => actionId.toLowerCase() === homeAction.toLowerCase())?.onTap();
}
