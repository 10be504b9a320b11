/*
 * Drives LoadingCubit with fake timers and a mocked `save`, and checks how often it asks, what it
 * makes of the answers and when it stops. The helper starts a wait on the element 'decision', and
 * its `pass` lets seconds go by.
 */
import { err, ok } from 'neverthrow';
import { WorkflowFailure } from 'sarvo_dynamic_forms/workflow';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { WaitingForm } from '../domain/elements/WaitingForm.ts';
import { LoadingCubit } from './LoadingCubit.ts';
import type { LoanJourney } from './LoanJourney.ts';

type Reply = Awaited<ReturnType<LoanJourney['save']>>;

const wait = (updateIntervalSecs: number) => ({ id: 'decision', updateIntervalSecs }) as WaitingForm;
/**
 * A reply has to be `succeeded` for LoadingCubit to read its elements. Without arguments it
 * carries no news, and the news in the state stays as it was.
 */
const says = (...formElements: object[]): Reply =>
  ok({ place: {}, succeeded: true, formElements: formElements as never });

function watch(reply: Reply, interval = 5) {
  const save = vi.fn<LoanJourney['save']>(async () => reply);
  const changeValue = vi.fn();
  const loading = new LoadingCubit({ forms: { changeValue }, save });
  loading.watch(wait(interval));
  // The async variant also lets promises settle between timers, so each reply can set the next
  // timer within the same stretch of time.
  const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);
  return { loading, save, changeValue, pass };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const { networkIssue, stateNotFound, differentPhase } = WorkflowFailure;

// The first question comes after one interval, not at once: with 5 seconds there are questions at
// 5, 10, 15 and 20. An answer of 15 seconds to the first one moves the second to 20, which makes
// two.
test.each<[string, Reply, number, object]>([
  ['goes on', says({ id: 'decision', waitingActive: true }), 4, { isOver: false }],
  ['is slowed down', says({ id: 'decision', updateIntervalSecs: 15 }), 2, { isOver: false }],
  [
    'ends',
    says({ id: 'other' }, { id: 'decision', waitingActive: false }, { id: 'other' }),
    1,
    { isOver: true },
  ],
  ['needs no more questions', says({ id: 'decision', updateEnabled: false }), 1, { isOver: true }],
  ['is another', says({ id: 'decision', waitingType: 'POSSELECTION' }), 4, { waitingType: 'posSelection' }],
  ['is of a new kind', says({ id: 'decision', waitingType: 'holiday' }), 4, { isOver: false }],
  ['is not spoken of', says(), 4, { isOver: false }],
  ['could not be asked about', err(networkIssue()), 4, { isOver: false }],
  ['is gone', err(stateNotFound()), 1, { isOver: false }],
  ['is another step by now', err(differentPhase()), 1, { isOver: false }],
])('in 20 seconds of a wait that %s', async (_, reply, questions, news) => {
  const { loading, save, changeValue, pass } = watch(reply);
  await pass(20);
  expect(save).toHaveBeenCalledTimes(questions);
  expect(save).toHaveBeenCalledWith(expect.objectContaining({ id: 'decision' }));
  expect(changeValue).toHaveBeenCalledWith({ elementId: 'decision', propertyName: 'update', value: true });
  expect(loading.state.news).toMatchObject(news);
});

test('a wait without an interval is asked about once a second, and no more once the customer has left', async () => {
  const { loading, save, pass } = watch(says(), 0);
  await pass(3);
  loading.close();
  await pass(3);
  expect(save).toHaveBeenCalledTimes(3);
});

test('a question under way when its step leaves the screen is the last one', async () => {
  const { loading, save, pass } = watch(says());
  // Takes the place of the wait begun in the helper; it is repeated here for the function that
  // stops it.
  const stop = loading.watch(wait(5));
  save.mockImplementationOnce(async () => {
    stop();
    return says();
  });
  await pass(20);
  expect(save).toHaveBeenCalledTimes(1);
});

test('the next form begins another wait, whatever is still answered to the last one', async () => {
  const { loading, save, pass } = watch(says({ id: 'decision', waitingActive: false }));
  await pass(5);
  expect(loading.state.news.isOver).toBe(true);
  loading.watch(wait(5));
  expect(loading.state.news.isOver).toBe(false);
  save.mockImplementationOnce(async () => {
    // Begins while the question is still open. The late answer has the same id, and 10 seconds are
    // too few for the new wait to ask by itself, so an `isOver` of true could come only from the
    // old one.
    loading.watch(wait(30));
    return says({ id: 'decision', waitingActive: false });
  });
  await pass(10);
  expect(loading.state.news.isOver).toBe(false);
});
