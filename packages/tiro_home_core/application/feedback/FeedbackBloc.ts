/*
 * Runs the form in which customers rate a journey or the app, from loading the categories to
 * sending the opinion. Whether there is a `journeyId` decides where categories come from and which
 * send event fits. Choices gather in the state, and the send handlers read them from there. The
 * requests pass through `#send`, which turns the result into `isError` or `isFeedbackCompleted`. A
 * journey is marked as complete once its feedback is known to have arrived.
 */
import { ok, type Result } from 'neverthrow';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import type { IEnumerationsRepository } from 'sarvo_shared_core';
import type { TiroTrackingService } from 'tiro_tracking';
import type { FeedbackCategory } from '../../domain/FeedbackCategory.ts';
import type { FeedbackRepository } from '../../infrastructure/feedbackRepository.ts';
import type { FeedbackJourneyService } from './FeedbackJourneyService.ts';

export interface FeedbackState {
  readonly isCategoriesLoading: boolean;
  readonly isSending: boolean;
  /** The opinion could not be sent: it stays in the form. */
  readonly isError: boolean;
  /**
   * Empty until loaded; a choice of category has no effect before that, since the selection is
   * drawn from this list.
   */
  readonly feedbackCategories: readonly FeedbackCategory[];
  /** In the order in which they are offered. */
  readonly selectedCategoryIds: readonly string[];
  /** What the customer is asked about the journey. */
  readonly question: string;
  /** 1 to 5 for a journey; for the app 0 (thumbs down) or 1 (thumbs up). */
  readonly selectedRating: number | undefined;
  readonly feedbackMessage: string | undefined;
  readonly isFeedbackCompleted: boolean;
}

export const FeedbackEvent = union('FeedbackEvent', {
  init: () => ({}),
  loadFeedbackCategories: () => ({}),
  selectRating: (rating: number) => ({ rating }),
  selectCategory: (categoryId: string, selected: boolean) => ({ categoryId, selected }),
  feedbackMessageChanged: (feedbackMessage: string) => ({ feedbackMessage }),
  sendPositiveFeedback: () => ({}),
  sendNegativeFeedback: () => ({}),
  /** Of a journey. */
  sendFeedback: () => ({}),
});
export type FeedbackEvent = CaseOf<typeof FeedbackEvent>;

export interface FeedbackServices {
  readonly enumerations: Pick<IEnumerationsRepository, 'getFeedbackFlows' | 'getFeedbackCategories'>;
  readonly repository: FeedbackRepository;
  readonly journeys: Pick<FeedbackJourneyService, 'setComplete'>;
  readonly tracking: Pick<TiroTrackingService, 'trackFeedbackEvent'>;
}

/** One form that asks for an opinion: on a journey or, without one, on the app. */
export class FeedbackBloc extends Bloc<FeedbackEvent, FeedbackState> {
  /**
   * Undefined for an opinion on the app as a whole. Fixed for the life of the form.
   */
  readonly journeyId: string | undefined;
  readonly #services: FeedbackServices;

  constructor(services: FeedbackServices, journeyId?: string) {
    super(
      record('FeedbackState', {
        isCategoriesLoading: false,
        isSending: false,
        isError: false,
        feedbackCategories: [],
        selectedCategoryIds: [],
        question: '',
        selectedRating: undefined,
        feedbackMessage: undefined,
        isFeedbackCompleted: false,
      }),
    );
    this.#services = services;
    this.journeyId = journeyId;
  }

  /** The customer goes on while categories load. */
  protected override readonly isConcurrent = true;
  /**
   * As handlers may overlap, a second tap on send could start a second request. An event named
   * here is dropped while one of its kind is still running.
   */
  protected override readonly ignoredWhilePending = [
    'loadFeedbackCategories',
    'sendPositiveFeedback',
    'sendNegativeFeedback',
    'sendFeedback',
  ] as const;

  protected readonly handlers: Handlers<FeedbackEvent> = {
    init: async () => {
      const flows = await this.#services.enumerations.getFeedbackFlows();
      // A failed request, a missing list or an unknown journey all end in an empty question rather
      // than an error.
      const flow = flows.unwrapOr(undefined)?.items?.find(({ id }) => id === this.journeyId);
      this.patch({ question: flow?.title ?? '' });
    },

    loadFeedbackCategories: () =>
      this.during('isCategoriesLoading', async () => {
        const feedbackCategories = await this.#loadCategories();
        // New categories clear the selection, whose identifiers may not be among them. A failure
        // returns no changes, so the former list and selection stay.
        return feedbackCategories ? { feedbackCategories, selectedCategoryIds: [] } : {};
      }),

    selectRating: ({ rating }) => this.patch({ selectedRating: rating }),

    selectCategory: ({ categoryId, selected }) => {
      const { feedbackCategories, selectedCategoryIds } = this.state;
      // The tapped category takes the new value and the others keep theirs. With a, b and c on
      // offer and c selected, selecting a gives [a, c]: the order of the offer, not of the taps.
      // Selecting twice makes no duplicate, and an identifier not on offer is ignored.
      const isSelected = (id: string) => (id === categoryId ? selected : selectedCategoryIds.includes(id));
      this.patch({ selectedCategoryIds: feedbackCategories.map(({ id }) => id).filter(isSelected) });
    },

    feedbackMessageChanged: ({ feedbackMessage }) => this.patch({ feedbackMessage }),

    // Sends neither text nor categories, even if the form holds some.
    sendPositiveFeedback: () => this.#send(() => this.#services.repository.sendPositiveFeedback()),

    sendNegativeFeedback: () => {
      const { repository, tracking } = this.#services;
      const { feedbackMessage, selectedCategoryIds: categoryIds } = this.state;
      // Not awaited, so tracking does not hold up the form; the event is told even if the request
      // then fails.
      void tracking.trackFeedbackEvent({
        category: 'feedback_suggestions_negative',
        action: 'enter',
        label: 'concerns',
        event: 'appFeedbackNegativeConcernsEnter',
        feedbackId: undefined,
        negativeFeedbackText: feedbackMessage,
      });
      return this.#send(() => repository.sendNegativeFeedback({ categoryIds, text: feedbackMessage }));
    },

    sendFeedback: async () => {
      const { repository, tracking, journeys } = this.#services;
      // Read once, before the first wait, so what the customer changes during sending does not
      // alter this request.
      const { selectedRating: rating, feedbackMessage: text, selectedCategoryIds: categoryIds } = this.state;
      const { journeyId } = this;
      // Without a rating or a journey nothing is tracked or sent, and the state stays as it is.
      if (rating === undefined || journeyId === undefined) return;
      void tracking.trackFeedbackEvent({
        category: 'feature_feedback',
        action: 'enter',
        label: 'written_feedback',
        event: 'appFeatureFeedbackTextEnter',
        feedbackId: journeyId,
        featureFeedbackText: text,
      });
      await this.#send(async () => {
        // An error alone does not prove that the feedback was lost. If sending fails but
        // `feedbackExist` answers true, it counts as sent; if that check fails as well,
        // `unwrapOr(false)` lets the first error stand.
        const sent = await repository.sendFeedback({ journeyId, rating, text, categoryIds });
        // The reply may have got lost.
        if (sent.isErr() && !(await repository.feedbackExist(journeyId)).unwrapOr(false)) return sent;
        // Comes after the checks, so that a journey whose feedback failed is not marked as
        // complete. The form is completed once this has finished.
        await journeys.setComplete(journeyId);
        return ok(undefined);
      });
    },
  };

  /**
   * Undefined means that the categories could not be had, which the caller tells apart from an
   * empty list.
   */
  async #loadCategories(): Promise<readonly FeedbackCategory[] | undefined> {
    const { enumerations, repository } = this.#services;
    if (this.journeyId) return (await repository.getFeedbackCategories(this.journeyId)).unwrapOr(undefined);
    return (await enumerations.getFeedbackCategories()).unwrapOr(undefined)?.items;
  }

  /**
   * Success gives `isFeedbackCompleted` true and `isError` false, failure the reverse. The text,
   * rating and categories are not touched, so the customer can send again.
   */
  #send(request: () => Promise<Result<void, unknown>>): Promise<void> {
    const send = async () => {
      const isSent = (await request()).isOk();
      return { isError: !isSent, isFeedbackCompleted: isSent };
    };
    // The last argument clears the error of an earlier try as the new one starts.
    return this.during('isSending', send, { isError: false });
  }
}
