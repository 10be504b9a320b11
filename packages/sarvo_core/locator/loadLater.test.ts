import { expect, test, vi } from 'vitest';
import { loadLater } from './loadLater.ts';

test('a service loads once, with its first call, and is tried again after it could not be loaded', async () => {
  class Rates {
    readonly #base = 5;
    rate = async (months: number) => this.#base + months;
  }
  const load = vi.fn(async () => new Rates()).mockRejectedValueOnce(new Error('offline'));
  // Resolving reads `then`, which must not trigger the load.
  const rates = await Promise.resolve(loadLater<Pick<Rates, 'rate'>>(load, 0));
  expect(load).not.toHaveBeenCalled();
  expect(await rates.rate(1)).toBe(0);
  expect(await Promise.all([rates.rate(1), rates.rate(2)])).toEqual([6, 7]);
  // One failed load, then one shared by both parallel calls.
  expect(load).toHaveBeenCalledTimes(2);
});
