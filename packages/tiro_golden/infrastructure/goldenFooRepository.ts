/*
 * Reads and writes records, through the API where they have an `id` and through device storage
 * where not. Calls run inside `attempt` or `attemptOnce`, so callers get a result to inspect, and
 * each is labelled with its method's name for the logger.
 */
import type { Decimal } from 'decimal.js';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, attemptOnce } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import { GoldenFooApi } from 'selfcareapi/goldenFoos';
import { type GoldenFoo, goldenFoo } from '../domain/GoldenFoo.ts';
import { goldenFooStorage } from './goldenFooStorage.ts';

/** Records that the back-end keeps by their `id`, and the one without, which stays on the device. */
export function goldenFooRepository(di: ServiceLocator) {
  const api = di.get(GoldenFooApi);
  const storage = goldenFooStorage(di);
  const expecting = (message: string) => ({
    unexpected: Failure('unexpected'),
    logger: di.get(Logger),
    message,
  });
  return {
    getFoos: (page: number) =>
      attempt(async () => {
        const { items, totalCount } = await api.getFoos({ page, pageSize: 20 });
        return { items: items.map(goldenFoo), totalCount };
      }, expecting('GoldenFooRepository.getFoos')),
    /** An empty one where nothing is stored yet. */
    getFooModel: (id: string | undefined) =>
      attempt(
        async () => goldenFoo(id ? await api.getFoo({ id }) : ((await storage.getModel()) ?? {})),
        expecting('GoldenFooRepository.getFooModel'),
      ),
    // The `id` is split off because it picks the target and is not part of the body. An undefined
    // or empty one sends the record to storage.
    setFooModel: ({ id, ...foo }: GoldenFoo) =>
      attempt(
        () => (id ? api.putFoo({ id, body: foo }) : storage.setModel(foo)),
        expecting('GoldenFooRepository.setFooModel'),
      ),
    /** Nothing where they can't be had. */
    getOrders: async (id: string) => {
      // A failed lookup gives undefined, which a caller can tell from an empty list of orders.
      const orders = await attempt(() => api.getOrders({ id }), expecting('GoldenFooRepository.getOrders'));
      return orders.unwrapOr(undefined);
    },
    // Goes through `attemptOnce`, unlike the others: an order posted twice could be taken twice.
    order: (id: string, amount: Decimal) =>
      attemptOnce(() => api.postOrder({ id, body: { amount } }), expecting('GoldenFooRepository.order')),
  };
}
