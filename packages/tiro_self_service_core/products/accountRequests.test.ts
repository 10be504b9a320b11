/*
 * Checks how account requests treat unreadable entries, impossible account numbers and empty
 * replies. The tests share one recording logger, which the last one spies on.
 */
import { MappingError } from 'sarvo_shared_core';
import { recordingLogger } from 'sarvo_shared_core/testing';
import { expect, test, vi } from 'vitest';
import { accountRequests } from './accountRequests.ts';

const logger = recordingLogger();
const { readPage, read, ask } = accountRequests(logger);

test('a transaction that the app cannot read is left out, and does not end the history', async () => {
  const toDomain = (id: string) => {
    if (id === 'b') throw new MappingError('"amount" is missing');
    return { id };
  };
  // Three raw entries fill a page of 3, so `isLast` is false. Counting the two that could be read
  // would give 2 < 3 and end the history early.
  const page = await readPage('1', 3, async () => ['a', 'b', 'c'], toDomain);
  expect(page._unsafeUnwrap()).toEqual({ items: [{ id: 'a' }, { id: 'c' }], isLast: false });
});

test('what a link names as an account is asked about only where it can be one', async () => {
  const call = vi.fn(async () => 'found');
  for (const number of ['', '-1', '12a', '../../users']) {
    expect((await read(number, call)).isErr()).toBe(true);
  }
  expect(call).not.toHaveBeenCalled();
  // Above 2^53, so a JavaScript number could not hold it exactly: it has to stay a string.
  expect((await read('9007199254740993123', call)).isOk()).toBe(true);
});

test('an account of which the back-end has nothing to tell can be asked for again, and is no fault', async () => {
  const wtf = vi.spyOn(logger, 'wtf');
  // With status 204 the body must not be read; reading it would throw here.
  const call = async () => ({ status: 204, read: () => expect.unreachable() }) as never;
  expect((await ask('7', call, String)).isErr()).toBe(true);
  expect(wtf).not.toHaveBeenCalled();
});
