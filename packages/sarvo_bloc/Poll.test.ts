// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Cubit } from './Cubit.ts';
import { Poll } from './Poll.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

class Wait extends Cubit<string> {
  readonly ask = vi.fn(async () => 'not yet');
  readonly poll = new Poll(this, this.ask, (answer, attempt) => {
    this.emit(answer);
    return answer === 'not yet' && attempt < 3 ? 1000 : undefined;
  });
}

test('asks until the wait is over, or in vain, and then anew', async () => {
  const { poll, ask } = new Wait('');
  poll.start(5000);
  await vi.advanceTimersByTimeAsync(4900);
  expect(ask).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(ask.mock.calls).toEqual([[1], [2], [3]]);

  ask.mockResolvedValueOnce('there');
  await poll.start();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(ask.mock.calls.slice(3)).toEqual([[1]]);
});

test('only the answer to the last question counts, and none once the screen has gone', async () => {
  const wait = new Wait('');
  const slow = Promise.withResolvers<string>();
  wait.ask.mockReturnValueOnce(slow.promise).mockResolvedValueOnce('there');
  const first = wait.poll.start();
  await wait.poll.ask();
  slow.resolve('too late');
  await first;
  expect(wait.state).toBe('there');

  await wait.poll.start();
  wait.close();
  await wait.poll.ask();
  expect(wait.ask).toHaveBeenCalledTimes(3);
  expect(vi.getTimerCount()).toBe(0);
});

test('nobody asks while the customer is away; who comes back learns at once how things stand', async () => {
  const wait = new Wait('');
  await wait.poll.start();
  const visibility = vi.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  await vi.advanceTimersByTimeAsync(60_000);
  expect(wait.ask).toHaveBeenCalledOnce();

  visibility.mockReturnValue('visible');
  document.dispatchEvent(new Event('visibilitychange'));
  expect(wait.ask).toHaveBeenCalledTimes(2);
});

test('whoever is to wait for months does not ask without pause', async () => {
  const ask = vi.fn(async () => 'not yet');
  const poll = new Poll(new Wait(''), ask, () => 1e12);
  await poll.start();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(ask).toHaveBeenCalledOnce();
});
