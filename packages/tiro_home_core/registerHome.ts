/*
 * Wires the objects behind the main screen into the service locator, once per locator. The event
 * source, the flags and the banner repository are fetched first and shared by the blocs built from
 * them. Push messages are narrowed to inbox news, which feeds the inbox changes and through them
 * the unread count. The widgets and the push token registration come last, when the blocs are in
 * the locator.
 */
import { Platform } from 'react-native';
import { merge } from 'rxjs';
import type { ServiceLocator } from 'sarvo_core';
import { ILocalizationRepository } from 'sarvo_localizations';
import { IPushMessages, IPushTokens, newsOf } from 'sarvo_shared';
import { IAppsflyerService, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { sasCollector } from 'sas_collector';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { ActionBeltBloc, ActionBeltBlocToken } from './application/actionBelt/ActionBeltBloc.ts';
import {
  BannerBloc,
  GamesBannerBlocToken,
  PosLoanBannerBlocToken,
} from './application/banners/BannerBloc.ts';
import { HomeBloc, HomeBlocToken } from './application/home/HomeBloc.ts';
import { PushTokenRegistration } from './application/home/PushTokenRegistration.ts';
import { UnreadBloc, UnreadBlocToken } from './application/inbox/UnreadBloc.ts';
import { HomeEventsToken } from './domain/HomeEvents.ts';
import { ILegalConsent } from './domain/ILegalConsent.ts';
import { InboxChangesToken } from './domain/inbox/InboxChanges.ts';
import { actionBeltRepository } from './infrastructure/actionBeltRepository.ts';
import { contentBannerRepository } from './infrastructure/contentBannerRepository.ts';
import { createInboxChanges } from './infrastructure/inbox/createInboxChanges';
import { inboxRepository } from './infrastructure/inbox/inboxRepository.ts';
import { showBadge } from './infrastructure/inbox/showBadge';
import { userWidgetsRepository } from './infrastructure/userWidgetsRepository.ts';
import { addHomeWidgets } from './presentation/home/addHomeWidgets.tsx';

/** What only the main screen needs. It comes with the first one, and lives as long as the app. */
export function registerHome(locator: ServiceLocator): void {
  // Several routes may call this, so the home bloc serves as the mark that everything here is
  // done. A second run would build a second set of blocs and another push token registration.
  if (locator.isRegistered(HomeBlocToken)) return;
  const events = locator.get(HomeEventsToken);
  const flags = locator.get(IFeatureFlagRepository);
  // One repository serves the home bloc and both banner blocs below.
  const banners = contentBannerRepository(locator);
  // Consent is optional: without a registered ILegalConsent the bloc gets undefined, while the
  // other services are required.
  locator.registerSingleton(
    HomeBlocToken,
    new HomeBloc({
      events,
      flags,
      banners,
      widgets: userWidgetsRepository(locator),
      tracking: locator.get(TiroTrackingServiceToken),
      spots: sasCollector,
      consent: locator.getIfRegistered(ILegalConsent),
    }),
  );
  locator.registerSingleton(
    ActionBeltBlocToken,
    new ActionBeltBloc({
      events,
      flags,
      repository: actionBeltRepository(locator),
      languages: locator.get(ILocalizationRepository).selectedLocale,
    }),
  );
  // Either sign is enough: a message of another type still passes if it carries an inboxItemId.
  const announcements = newsOf(
    locator.get(IPushMessages),
    ({ notificationType, inboxItemId }) =>
      notificationType === 'messagingInboxMessage' || inboxItemId !== undefined,
  );
  const inbox = createInboxChanges(announcements);
  locator.registerSingleton(InboxChangesToken, inbox);
  // Both streams of the inbox are merged, so a change and an arrival reach the bloc alike.
  // getUnreadCount is handed over apart from its repository, so it must work without `this`.
  locator.registerSingleton(
    UnreadBlocToken,
    new UnreadBloc({
      events,
      changes: merge(inbox.changes, inbox.arrived),
      getUnreadCount: inboxRepository(locator).getUnreadCount,
      showBadge,
    }),
  );
  // Given as a factory, so the bloc is not built here. It differs from the next one only in its
  // ctaType.
  locator.registerLazySingleton(
    GamesBannerBlocToken,
    () => new BannerBloc({ events, repository: banners, ctaType: 'homepageGame' }),
  );
  locator.registerLazySingleton(
    PosLoanBannerBlocToken,
    () => new BannerBloc({ events, repository: banners, ctaType: 'homepagePosLoan' }),
  );
  addHomeWidgets(locator);
  followPushTokens(locator);
}

/**
 * Called only behind the guard in registerHome, which keeps it to one registration per locator.
 */
function followPushTokens(locator: ServiceLocator): void {
  const tokens = locator.getIfRegistered(IPushTokens);
  // An app without push tokens has nothing to follow, and the rest of home works without them.
  if (tokens === undefined) return;
  // It lives as long as the app, by what it listens to.
  new PushTokenRegistration({
    tokens,
    events: locator.get(HomeEventsToken),
    flags: locator.get(IFeatureFlagRepository),
    logger: locator.get(Logger),
    isApple: Platform.OS === 'ios',
    attribution: locator.getIfRegistered(IAppsflyerService),
    marketing: sasCollector,
  });
}
