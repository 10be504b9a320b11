import type { Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { AppFeedbackApi, UserJourneyFeedbackApi } from 'selfcareapi/feedback';
import { ApiFeedbackCategoryMapper } from 'tiro_mappers';
import { FeedbackFailure, type IFeedbackRepository } from '../domain/IFeedbackRepository.ts';

interface FeedbackApis {
  readonly app: AppFeedbackApi;
  readonly journeys: UserJourneyFeedbackApi;
}

export class FeedbackRepository implements IFeedbackRepository {
  readonly #apis: FeedbackApis;
  readonly #logger: Logger;

  constructor(apis: FeedbackApis, logger: Logger) {
    this.#apis = apis;
    this.#logger = logger;
  }

  sendPositiveFeedback: IFeedbackRepository['sendPositiveFeedback'] = () =>
    this.#ask(() => this.#apis.app.appFeedbacksPositivePost());

  sendNegativeFeedback: IFeedbackRepository['sendNegativeFeedback'] = ({ categoryIds, text }) =>
    this.#ask(() =>
      this.#apis.app.appFeedbacksNegativePost({ body: { feedbackCategoryIds: categoryIds, text } }),
    );

  sendFeedback: IFeedbackRepository['sendFeedback'] = ({ journeyId, rating, text = '', categoryIds }) =>
    this.#ask(() =>
      this.#apis.journeys.userJourneyFeedbacksPost({
        body: { userJourneyId: journeyId, rating, text, categoryIds },
      }),
    );

  getFeedbackCategories: IFeedbackRepository['getFeedbackCategories'] = (journeyId) =>
    this.#ask(async () => {
      const { items = [] } = await this.#apis.journeys.userJourneysJourneyIdLocalizedFeedbackCategoriesGet({
        journeyId,
      });
      return items.map(ApiFeedbackCategoryMapper.toDomain);
    });

  feedbackExist: IFeedbackRepository['feedbackExist'] = (journeyId) =>
    this.#ask(() => this.#apis.journeys.userJourneyFeedbacksFeedbackExistsGet({ journeyId }));

  #ask<T>(request: () => Promise<T>): Promise<Result<T, FeedbackFailure>> {
    const message = 'Unexpected error in feedback repository';
    return attempt(request, { unexpected: FeedbackFailure.unexpected(), logger: this.#logger, message });
  }
}
