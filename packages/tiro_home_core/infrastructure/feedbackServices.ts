/*
 * Puts together the services behind the feedback dialogs from the locator. `feedbackServices`
 * builds a new repository at each call, but takes its journey service from `feedbackJourneys`,
 * which creates that once and shares it.
 */
import { KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, IEnumerationsRepository } from 'sarvo_shared_core';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import type { FeedbackServices } from '../application/feedback/FeedbackBloc.ts';
import {
  FeedbackJourneyService,
  FeedbackJourneyServiceToken,
} from '../application/feedback/FeedbackJourneyService.ts';
import { FeedbackStatusStorage } from './FeedbackStatusStorage.ts';
import { feedbackRepository } from './feedbackRepository.ts';

/** One for the whole app: its changes of a journey wait for each other. */
export function feedbackJourneys(di: ServiceLocator): FeedbackJourneyService {
  // Without this check, each call would make another service, and changes made through different
  // ones would not wait for each other.
  if (!di.isRegistered(FeedbackJourneyServiceToken)) {
    // The instance is built right here, so its dependencies must be registered before the first
    // call.
    di.registerSingleton(
      FeedbackJourneyServiceToken,
      new FeedbackJourneyService({
        currentUser: di.get(ICurrentUserRepository),
        storage: new FeedbackStatusStorage(di.get(KubStorageProvider)),
        repository: feedbackRepository(di),
      }),
    );
  }
  return di.get(FeedbackJourneyServiceToken);
}

/** What every `FeedbackBloc` is built with. */
export const feedbackServices = (di: ServiceLocator): FeedbackServices => ({
  enumerations: di.get(IEnumerationsRepository),
  repository: feedbackRepository(di),
  journeys: feedbackJourneys(di),
  tracking: di.get(TiroTrackingServiceToken),
});
