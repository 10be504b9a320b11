/*
 * Tests the journey service against a storage kept in a Map, and the feedback bloc against mocked
 * services. The service tests move a fake clock to pass the pauses between two requests for an
 * opinion. The bloc test is one long sequence in which each step builds on the state that the one
 * before left, from an empty form through a failed sending to a successful one.
 */
import { err, ok } from 'neverthrow';
import { Failure } from 'sarvo_shared_core';
import { beforeEach, expect, test, vi } from 'vitest';
import type { UserFeedbackJourneyStatus } from '../../domain/FeedbackJourneyStatus.ts';
import type { FeedbackRepository } from '../../infrastructure/feedbackRepository.ts';
import { FeedbackBloc, FeedbackEvent } from './FeedbackBloc.ts';
import { FeedbackJourneyService } from './FeedbackJourneyService.ts';

const repayment = 'ca41af3f-5504-497a-ab1a-2c6b2bc7f1fd';
const application = 'eea18b36-1f7e-4c22-ac1d-3d5885cc1a1f';
const [minute, hour, day] = [60_000, 3_600_000, 86_400_000];

// The pauses are an hour and a day, so the tests need a clock that they can move themselves.
beforeEach(() => void vi.useFakeTimers());

function createJourneys() {
  // Keyed by the journey alone, as there is one user here. A Map keeps its keys in the order of
  // insertion, which gives getUserJourneys a fixed order.
  const statuses = new Map<string, UserFeedbackJourneyStatus>();
  // By default nobody has answered. Tests override single calls with the Once variants, after
  // which this default holds again.
  const feedbackExist = vi.fn<FeedbackRepository['feedbackExist']>(async () => ok(false));
  const journeys = new FeedbackJourneyService({
    currentUser: { userId: async () => 'Lan' },
    storage: {
      getStatus: async (_, journeyId) => statuses.get(journeyId),
      getUserJourneys: async () => [...statuses.keys()],
      insert: async (_, journeyId, status) => void statuses.set(journeyId, status),
      resetStatus: async (_, journeyId) => void statuses.delete(journeyId),
    },
    repository: { feedbackExist },
  });
  return { journeys, feedbackExist };
}

test('a customer who puts it off is asked again after an hour, then after a day, then no more', async () => {
  const { journeys } = createJourneys();
  const isAsked = () => journeys.isEligibleToDisplay(repayment);
  expect(await isAsked()).toBe(true);
  // In the first round the customer is left alone after 59 minutes and asked after 61. The second
  // postponement starts a new pause: 23 hours 59 minutes is too early, 24 hours and one minute is
  // enough.
  for (const pause of [hour, day]) {
    await journeys.postponeJourney(repayment);
    vi.advanceTimersByTime(pause - minute);
    expect(await isAsked()).toBe(false);
    vi.advanceTimersByTime(2 * minute);
    expect(await isAsked()).toBe(true);
  }
  // The third postponement is final: even 30 days later the answer is no.
  await journeys.postponeJourney(repayment);
  vi.advanceTimersByTime(30 * day);
  expect(await isAsked()).toBe(false);
});

test('who has answered, or may have, is left alone', async () => {
  const { journeys, feedbackExist } = createJourneys();
  feedbackExist.mockResolvedValueOnce(ok(true));
  expect(await journeys.isEligibleToDisplay(repayment)).toBe(false);
  // An error is not a no: the service reads it as feedback that may exist.
  feedbackExist.mockResolvedValueOnce(err(Failure('unexpected')));
  expect(await journeys.isEligibleToDisplay(repayment)).toBe(false);
  // The mock would answer ok(false) here, so only the check of the id can make this false.
  expect(await journeys.isEligibleToDisplay('../users')).toBe(false);

  // The queue stores repayment first, so it is also the first that getJourneyToComplete looks at.
  // Two hours are more than the first pause, which makes both journeys due.
  await Promise.all([journeys.postponeJourney(repayment), journeys.postponeJourney(application)]);
  vi.advanceTimersByTime(2 * hour);
  expect(await journeys.getJourneyToComplete()).toBe(repayment);
  // Completing keeps repayment at its place in the Map, so the next lookup has to pass over it to
  // reach application.
  await journeys.setComplete(repayment);
  expect(await journeys.getJourneyToComplete()).toBe(application);
});

test('two changes of a journey at once both count', async () => {
  const { journeys } = createJourneys();
  // Without the queue both calls could read the missing status and each store attempt 1. In turn,
  // the second reads 1 and stores 2.
  await Promise.all([journeys.postponeJourney(repayment), journeys.postponeJourney(repayment)]);
  expect((await journeys.getJourneyStatus(repayment))?.attempt).toBe(2);
});

test('an opinion is sent once, and kept when that fails', async () => {
  // Sending fails unless a step below sets a single success.
  const sendFeedback = vi.fn<FeedbackRepository['sendFeedback']>(async () => err(Failure('unexpected')));
  const feedbackExist = vi.fn(async () => ok(false));
  const setComplete = vi.fn(async () => {});
  const categories = ok([
    { id: 'speed', title: 'Speed' },
    { id: 'price', title: 'Price' },
  ]);
  const bloc = new FeedbackBloc(
    {
      enumerations: { getFeedbackFlows: vi.fn(), getFeedbackCategories: vi.fn() },
      repository: {
        sendFeedback,
        feedbackExist,
        getFeedbackCategories: async () => categories,
      } as Partial<FeedbackRepository> as FeedbackRepository,
      journeys: { setComplete },
      tracking: { trackFeedbackEvent: async () => {} },
    },
    repayment,
  );
  // Adds all the events before any time passes, then lets the bloc work them off. Two events in
  // one call therefore test what happens when they come at once.
  const send = async (...events: FeedbackEvent[]) => {
    for (const event of events) bloc.add(event);
    await vi.advanceTimersByTimeAsync(0);
  };
  // Nothing is filled in yet, so no request may go out.
  await send(FeedbackEvent.sendFeedback());
  expect(sendFeedback).not.toHaveBeenCalled();

  await send(FeedbackEvent.selectRating(4), FeedbackEvent.loadFeedbackCategories());
  // Chosen as price, then speed, but expected in the opinion as speed, then price: the order of
  // the loaded categories counts, not that of the taps.
  await send(FeedbackEvent.selectCategory('price', true), FeedbackEvent.selectCategory('speed', true));
  await send(FeedbackEvent.feedbackMessageChanged('Slow'));
  // A double tap: the calls checked below must contain just one opinion.
  await send(FeedbackEvent.sendFeedback(), FeedbackEvent.sendFeedback());
  const opinion = { journeyId: repayment, rating: 4, text: 'Slow', categoryIds: ['speed', 'price'] };
  expect(sendFeedback.mock.calls).toEqual([[opinion]]);
  // The message has to survive the failure, so that the customer can send it again without
  // retyping.
  expect(bloc.state).toMatchObject({ isError: true, isFeedbackCompleted: false, feedbackMessage: 'Slow' });
  expect(setComplete).not.toHaveBeenCalled();

  sendFeedback.mockResolvedValueOnce(ok(undefined));
  await send(FeedbackEvent.sendFeedback());
  expect(bloc.state).toMatchObject({ isError: false, isFeedbackCompleted: true });
  expect(setComplete).toHaveBeenCalledOnce();

  // Sending is back to its failing default here, yet no error may show when feedbackExist reports
  // an opinion that is already stored.
  feedbackExist.mockResolvedValueOnce(ok(true));
  await send(FeedbackEvent.sendFeedback());
  expect(bloc.state, 'the reply got lost').toMatchObject({ isError: false, isFeedbackCompleted: true });
});
