import { ReactiveInMemoryStorageProvider } from 'kub_storage';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { FaqVote } from '../application/FaqVote.ts';
import { FaqVotes } from './FaqVotes.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('lets the customer change their mind until they leave, and ask again after seven days', async () => {
  const votes = new FaqVotes(new ReactiveInMemoryStorageProvider(recordingLogger()));
  const onStored = vi.fn();
  const open = async () => {
    const vote = new FaqVote(votes, 'faq-1', onStored);
    await vi.advanceTimersByTimeAsync(0);
    return vote;
  };
  const leave = async (vote: FaqVote) => {
    vote.keep();
    await vi.advanceTimersByTimeAsync(0);
  };

  await leave(await open());
  const first = await open();
  first.choose(false);
  first.choose(true);
  await leave(first);
  expect(onStored.mock.calls).toEqual([[true]]);

  const second = await open();
  second.choose(false);
  expect(second.state).toBe(true);
  await leave(second);
  expect(onStored).toHaveBeenCalledOnce();

  await vi.advanceTimersByTimeAsync(7 * 24 * 60 * 60 * 1000 + 1000);
  expect((await open()).state).toBeUndefined();
});
