/*
 * Collects two kinds of feedback: on the app as a whole, either positive or negative, and on a
 * single user journey with a rating. For a journey, a caller can ask whether feedback exists,
 * fetch the categories in a language, and post the rating with the ids of those chosen.
 */
import {
  type ApiClient,
  boolean,
  defineApi,
  get,
  integer,
  listOf,
  model,
  post,
  required,
  text,
} from 'sarvo_api';
import { contentLanguage } from './contentLanguage.ts';

/**
 * The shorthand `text` makes a field of that name whose type is text.
 */
const NegativeFeedbackRequest = model({
  feedbackCategoryIds: listOf(text),
  text,
});

export const AppFeedbackApi = defineApi('AppFeedbackApi', 'tiro_api_zud', {
  appFeedbacksNegativePost: post('/app-feedbacks/negative', { body: NegativeFeedbackRequest }),
  appFeedbacksPositivePost: post('/app-feedbacks/positive'),
});
export type AppFeedbackApi = ApiClient<typeof AppFeedbackApi>;

/**
 * Only the rating is required, so the journey's id can be left out without the model objecting.
 */
const SubmitUserJourneyFeedbackRequest = model({
  userJourneyId: text,
  rating: required(integer),
  text,
  categoryIds: listOf(text),
});

const LocalizedUserJourneyFeedbackCategory = model({
  id: text,
  title: text,
});

const LocalizedUserJourneyFeedbackCategoriesResponse = model({
  items: listOf(LocalizedUserJourneyFeedbackCategory),
});

/**
 * The categories depend on the contentLanguage header, and feedback-exists answers with a bare
 * boolean instead of an object.
 */
export const UserJourneyFeedbackApi = defineApi('UserJourneyFeedbackApi', 'tiro_api_zud', {
  userJourneyFeedbacksPost: post('/user-journey-feedbacks', { body: SubmitUserJourneyFeedbackRequest }),
  userJourneysJourneyIdLocalizedFeedbackCategoriesGet: get(
    '/user-journeys/{journeyId}/localized-feedback-categories',
    { headers: { contentLanguage }, reply: LocalizedUserJourneyFeedbackCategoriesResponse },
  ),
  userJourneyFeedbacksFeedbackExistsGet: get('/user-journey-feedbacks/feedback-exists', {
    query: { journeyId: text },
    reply: boolean,
  }),
});
export type UserJourneyFeedbackApi = ApiClient<typeof UserJourneyFeedbackApi>;
