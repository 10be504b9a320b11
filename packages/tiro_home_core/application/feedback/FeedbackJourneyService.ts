/*
 * Decides from two sources whether to ask: the status stored for the current user and the
 * repository's word on whether feedback exists. Reads go straight to storage, while postponing and
 * completing share one queue in which a status is read, changed and written back. The journey id
 * is the key throughout, and the user id is looked up anew for each call.
 */
import { inTurn } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import { type ICurrentUserRepository, now } from 'sarvo_shared_core';
import { mayAskAgain, type UserFeedbackJourneyStatus } from '../../domain/FeedbackJourneyStatus.ts';
import type { FeedbackStatusStorage } from '../../infrastructure/FeedbackStatusStorage.ts';
import type { FeedbackRepository } from '../../infrastructure/feedbackRepository.ts';

interface FeedbackJourneyServices {
  readonly currentUser: Pick<ICurrentUserRepository, 'userId'>;
  readonly storage: Pick<FeedbackStatusStorage, 'getStatus' | 'getUserJourneys' | 'insert' | 'resetStatus'>;
  readonly repository: Pick<FeedbackRepository, 'feedbackExist'>;
}

/**
 * Anchored at both ends, so the whole text has to be an id, in either letter case. '../users'
 * fails here and never reaches the repository.
 */
const isUuid = (text: string) => /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i.test(text);

/** Decides when a customer may be asked for their opinion on a journey that they finished. */
export class FeedbackJourneyService {
  readonly #services: FeedbackJourneyServices;
  readonly #inTurn = inTurn();

  constructor(services: FeedbackJourneyServices) {
    this.#services = services;
  }

  async isEligibleToDisplay(journeyId: string): Promise<boolean> {
    // Links bring journeys too.
    if (!isUuid(journeyId) || !(await this.#isUnrated(journeyId))) return false;
    // A journey without a stored status was neither put off nor completed, so it passes without
    // asking mayAskAgain.
    const status = await this.getJourneyStatus(journeyId);
    return status === undefined || mayAskAgain(status);
  }

  async getJourneyStatus(journeyId: string): Promise<UserFeedbackJourneyStatus | undefined> {
    return this.#services.storage.getStatus(await this.#userId(), journeyId);
  }

  /** A journey that the customer put off and may be asked about again. */
  async getJourneyToComplete(): Promise<string | undefined> {
    const userId = await this.#userId();
    if (userId === '') return undefined;
    const { storage } = this.#services;
    // The order of the storage decides, since the first match is returned. The stored status is
    // checked before the repository, which is asked only about journeys that could still be
    // returned.
    for (const journeyId of await storage.getUserJourneys(userId)) {
      const status = await storage.getStatus(userId, journeyId);
      if (status && mayAskAgain(status) && (await this.#isUnrated(journeyId))) return journeyId;
    }
    return undefined;
  }

  postponeJourney(journeyId: string): Promise<void> {
    // The default covers a journey without a status as well, because #change starts it with
    // attempt undefined: the first call stores 1, the second 2.
    return this.#change(journeyId, ({ attempt = 0 }) => ({ attempt: attempt + 1, postponedWhen: now() }));
  }

  setComplete(journeyId: string): Promise<void> {
    return this.#change(journeyId, () => ({ isComplete: true }));
  }

  async resetStatus(journeyId: string): Promise<void> {
    await this.#services.storage.resetStatus(await this.#userId(), journeyId);
  }

  async #userId(): Promise<string> {
    return (await this.#services.currentUser.userId()) ?? '';
  }

  /** A customer who may have answered is left alone. */
  async #isUnrated(journeyId: string): Promise<boolean> {
    // A failed lookup counts as existing feedback, so the result is false and the customer is not
    // asked.
    return !(await this.#services.repository.feedbackExist(journeyId)).unwrapOr(true);
  }

  /** One after the other: each builds on what the one before stored. */
  #change(
    journeyId: string,
    change: (status: Partial<UserFeedbackJourneyStatus>) => Partial<UserFeedbackJourneyStatus>,
  ): Promise<void> {
    return this.#inTurn(async () => {
      const userId = await this.#userId();
      const status = (await this.#services.storage.getStatus(userId, journeyId)) ?? {
        journeyId,
        attempt: undefined,
        postponedWhen: undefined,
        isComplete: false,
      };
      // The changed fields win and the others stay: completing a journey that was put off twice
      // keeps attempt 2 and its postponedWhen.
      await this.#services.storage.insert(userId, journeyId, { ...status, ...change(status) });
    });
  }
}
export const FeedbackJourneyServiceToken = token<FeedbackJourneyService>('FeedbackJourneyService');
