/*
 * Starts the main screen: registers home, announces that it has opened, then makes the bloc for
 * the given tab. Registration has to come before the lookups, and the caller receives the bloc
 * with its first event already added.
 */
import { IIdentityRepository } from 'sarvo_auth';
import type { SarvoCore } from 'sarvo_core';
import { IAppStateRepository } from 'sarvo_shared_core';
import { StartupMeasurementServiceToken } from 'tiro_tracking';
import { MainBloc, MainEvent } from '../../application/main/MainBloc.ts';
import { HomeEventsToken } from '../../domain/HomeEvents.ts';
import { registerHome } from '../../registerHome.ts';

/** Home opens: what its blocks show is asked for before anything is drawn. */
export function openMain({ di }: SarvoCore, initialTab: number): MainBloc {
  registerHome(di);
  di.get(HomeEventsToken).opened.next();
  const bloc = new MainBloc(
    {
      appState: di.get(IAppStateRepository),
      users: di.get(IIdentityRepository).streamIdentity(),
      startup: di.get(StartupMeasurementServiceToken),
    },
    initialTab,
  );
  bloc.add(MainEvent.initMain());
  return bloc;
}
