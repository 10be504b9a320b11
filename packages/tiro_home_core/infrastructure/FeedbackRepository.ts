/*
 * Sends customers' opinions on the app or on one journey, and reads a journey's categories and
 * whether it was rated before. Opinions on the app go through one API, everything about journeys
 * through the other. The public methods describe their request as a function; a shared private
 * helper runs it and turns the outcome into a Result with a FeedbackFailure.
 */
import type { Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { AppFeedbackApi, UserJourneyFeedbackApi } from 'selfcareapi/feedback';
import type { FeedbackCategory } from 'tiro_domain';
import { ApiFeedbackCategoryMapper } from 'tiro_mappers';
import { FeedbackFailure } from '../domain/FeedbackFailure.ts';

interface Opinion {
  readonly categoryIds: readonly string[];
  readonly text: string | undefined;
}

interface FeedbackApis {
  readonly app: AppFeedbackApi;
  readonly journeys: UserJourneyFeedbackApi;
}

export class FeedbackRepository {
  readonly #apis: FeedbackApis;
  readonly #logger: Logger;

  constructor(apis: FeedbackApis, logger: Logger) {
    this.#apis = apis;
    this.#logger = logger;
  }

  sendPositiveFeedback() {
    return this.#ask(() => this.#apis.app.appFeedbacksPositivePost());
  }

  sendNegativeFeedback({ categoryIds, text }: Opinion) {
    // The categories go out as feedbackCategoryIds here but as categoryIds with a journey's
    // rating.
    const body = { feedbackCategoryIds: categoryIds, text };
    return this.#ask(() => this.#apis.app.appFeedbacksNegativePost({ body }));
  }

  /** Of a journey, with 1 to 5 points. */
  sendFeedback(opinion: Opinion & { readonly journeyId: string; readonly rating: number }) {
    // An absent text is sent as an empty string, whereas sendNegativeFeedback passes undefined on.
    const { journeyId, rating, text = '', categoryIds } = opinion;
    const body = { userJourneyId: journeyId, rating, text, categoryIds };
    return this.#ask(() => this.#apis.journeys.userJourneyFeedbacksPost({ body }));
  }

  /** What customers may name as the reason for their rating. */
  getFeedbackCategories(journeyId: string) {
    return this.#ask<readonly FeedbackCategory[]>(async () => {
      // A reply without items gives an empty list, so the caller sees success with nothing to
      // choose from.
      const { items = [] } = await this.#apis.journeys.userJourneysJourneyIdLocalizedFeedbackCategoriesGet({
        journeyId,
      });
      return items.map(ApiFeedbackCategoryMapper.toDomain);
    });
  }

  /** Whether the customer has rated the journey already. */
  feedbackExist(journeyId: string) {
    return this.#ask(() => this.#apis.journeys.userJourneyFeedbacksFeedbackExistsGet({ journeyId }));
  }

  /**
   * Takes a function rather than a promise, so that the mapping of a reply is part of what attempt
   * runs.
   */
  #ask<T>(request: () => Promise<T>): Promise<Result<T, FeedbackFailure>> {
    const message = 'Unexpected error in feedback repository';
    return attempt(request, { unexpected: FeedbackFailure.unexpected(), logger: this.#logger, message });
  }
}
