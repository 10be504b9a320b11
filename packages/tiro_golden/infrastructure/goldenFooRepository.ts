import { asModel, KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import { fromMap, type GoldenFoo, goldenFoo, toMap } from '../domain/GoldenFoo.ts';

const key = 'kKeyModel';

/** Keeps the sample's one record on the device. */
export function goldenFooRepository(di: ServiceLocator) {
  const storage = di.get(KubStorageProvider);
  const expecting = (message: string) => ({
    unexpected: Failure('unexpected'),
    logger: di.get(Logger),
    message,
  });
  return {
    /** An empty one where nothing is stored yet. */
    getFooModel: () =>
      attempt(
        async () => (await storage.get(key, asModel(fromMap))) ?? goldenFoo({}),
        expecting('GoldenFooRepository.getFooModel'),
      ),
    setFooModel: (model: GoldenFoo) =>
      attempt(() => storage.insert(key, toMap(model)), expecting('GoldenFooRepository.setFooModel')),
  };
}
export type GoldenFooRepository = ReturnType<typeof goldenFooRepository>;
