/*
 * Builds the services that product screens share and puts them into the locator. One
 * ContractRepository is both registered and given to the overview bloc, so the two work on the
 * same contracts. The services fetched with locator.get have to be registered before this runs.
 */
import type { ServiceLocator } from 'sarvo_core';
import { IAppLock, IPushMessages } from 'sarvo_shared';
import { ICurrentUserRepository, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { SalesApi } from 'selfcareapi/sales';
import { ProductChangesToken } from 'tiro_domain';
import { HomeEventsToken } from 'tiro_home_core';
import { TiroTrackingServiceToken, trackingOf } from 'tiro_tracking';
import { ContractRepository, ContractRepositoryToken } from './overview/ContractRepository.ts';
import { InstallmentOverviewBloc, InstallmentOverviewBlocToken } from './overview/InstallmentOverviewBloc.ts';
import { products } from './products/products.ts';
import { CalendarReminders, CalendarRemindersToken } from './reminders/CalendarReminders.ts';
import { deviceCalendar } from './reminders/deviceCalendar';
import { messageEvents } from './tracking/productEvents.ts';

/** What all screens about products share. It comes with the first of them, and lives as long as the app. */
export function registerProducts(locator: ServiceLocator): void {
  // Makes repeated calls harmless, as withProducts calls this each time: without it there would be
  // a second repository and a second subscription. The token checked here is registered last, so
  // finding it means that the others are in place.
  if (locator.isRegistered(InstallmentOverviewBlocToken)) return;
  const flags = locator.get(IFeatureFlagRepository);
  const logger = locator.get(Logger);
  const appTracking = locator.get(TiroTrackingServiceToken);
  const contracts = new ContractRepository({
    api: locator.get(SalesApi),
    users: locator.get(ICurrentUserRepository),
    flags,
    logger,
  });
  // Contracts held for one customer are dropped on each customer event.
  locator.get(HomeEventsToken).customer.subscribe(() => contracts.forget());
  locator.registerSingleton(ContractRepositoryToken, contracts);
  locator.registerSingleton(
    CalendarRemindersToken,
    new CalendarReminders({ calendar: deviceCalendar, tracking: appTracking, logger }),
  );
  locator.registerSingleton(
    InstallmentOverviewBlocToken,
    new InstallmentOverviewBloc({
      contracts,
      rules: products,
      flags,
      events: locator.get(HomeEventsToken),
      changes: locator.get(ProductChangesToken),
      lock: locator.get(IAppLock),
      messages: locator.get(IPushMessages),
      // A notificationType of Due is tracked as "MessageType.Due"; a missing or empty one as
      // "no_type".
      trackMessage: ({ data }) => {
        const type = data?.notificationType ? `MessageType.${data.notificationType}` : 'no_type';
        trackingOf(locator, messageEvents).track('htNotificationRefresh', { type });
      },
    }),
  );
}
