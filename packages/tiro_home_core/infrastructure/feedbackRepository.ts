/*
 * Sends opinions on the app and on single journeys, and reads what a journey's feedback form
 * needs. App feedback and journey feedback go to separate APIs, but `ask` gives their calls the
 * same failure and log message. Nothing is remembered here, so `feedbackExist` asks the back-end
 * each time.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import { AppFeedbackApi, UserJourneyFeedbackApi } from 'selfcareapi/feedback';
import type { FeedbackCategory } from '../domain/FeedbackCategory.ts';

interface Opinion {
  readonly categoryIds: readonly string[];
  readonly text: string | undefined;
}

export function feedbackRepository(di: ServiceLocator) {
  const app = di.get(AppFeedbackApi);
  const journeys = di.get(UserJourneyFeedbackApi);
  const ask = <T>(call: () => Promise<T>) =>
    attempt(call, {
      unexpected: Failure('unexpected'),
      logger: di.get(Logger),
      message: 'Unexpected error in feedback repository',
    });
  return {
    sendPositiveFeedback: () => ask(() => app.appFeedbacksPositivePost()),

    // An omitted `text` stays undefined here, whereas `sendFeedback` turns it into an empty
    // string.
    sendNegativeFeedback: ({ categoryIds, text }: Opinion) =>
      ask(() => app.appFeedbacksNegativePost({ body: { feedbackCategoryIds: categoryIds, text } })),

    /** Of a journey, with 1 to 5 points. */
    sendFeedback(opinion: Opinion & { readonly journeyId: string; readonly rating: number }) {
      // The range of `rating` isn't checked here, so callers must keep to it.
      const { journeyId, rating, text = '', categoryIds } = opinion;
      const body = { userJourneyId: journeyId, rating, text, categoryIds };
      return ask(() => journeys.userJourneyFeedbacksPost({ body }));
    },

    getFeedbackCategories: (journeyId: string) =>
      ask<readonly FeedbackCategory[]>(async () => {
        // A reply without items gives an empty list, and a category without an id or title is kept
        // with empty strings.
        const { items = [] } = await journeys.userJourneysJourneyIdLocalizedFeedbackCategoriesGet({
          journeyId,
        });
        return items.map(({ id = '', title = '' }) => ({ id, title }));
      }),

    /** Whether the customer has rated the journey already. */
    feedbackExist: (journeyId: string) =>
      ask(() => journeys.userJourneyFeedbacksFeedbackExistsGet({ journeyId })),
  };
}
export type FeedbackRepository = ReturnType<typeof feedbackRepository>;
