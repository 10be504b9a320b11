/*
 * Runs the retry loop on fake timers, so the 5-second waits pass at once. A small subclass opens
 * the protected retry method to the tests, and mock callbacks count how often each input ran.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  InitializationException,
  type InitializationInput,
  RetryModuleInitializationService,
} from './RetryModuleInitializationService.ts';

class TestService extends RetryModuleInitializationService {
  readonly #inputs: readonly InitializationInput[];
  constructor(inputs: readonly InitializationInput[]) {
    super();
    this.#inputs = inputs;
  }
  initialize = () => this.initInputListWithRetry(this.#inputs);
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('only the inputs that failed run again', async () => {
  const flags = vi.fn(async () => true).mockResolvedValueOnce(false);
  const tracking = vi.fn(async () => {});
  const service = new TestService([flags, tracking].map((callback) => ({ callback, isRequired: true })));
  const done = service.initialize();
  await service.initialize(); // a second caller does not start them again
  // At 0 ms `flags` answers false and `tracking` undefined, which counts as done. After 5000 ms
  // only `flags` runs again.
  await vi.advanceTimersByTimeAsync(5000);
  await done;
  expect([flags.mock.calls.length, tracking.mock.calls.length]).toEqual([2, 1]);
});

test.each([true, false])(
  'after the sixth failure a required input (%s) ends the start-up',
  async (isRequired) => {
    const callback = vi.fn(async () => false);
    // Caught before the clock moves, or the rejection would arrive with nobody handling it.
    const outcome = new TestService([{ callback, isRequired }]).initialize().catch((error: unknown) => error);
    // Six attempts have five waits between them: 5 × 5000 ms.
    await vi.advanceTimersByTimeAsync(25_000);
    expect((await outcome) instanceof InitializationException).toBe(isRequired);
    expect(callback).toHaveBeenCalledTimes(6);
  },
);
