/*
 * Checks how the locator tells registrations apart and when it builds instances: by name within a
 * token, once for lazy singletons, at each request for factories, and on demand through late
 * registrations. Each test fills a locator of its own, so nothing carries over.
 */
import { expect, test, vi } from 'vitest';
import { ServiceLocator, token } from './ServiceLocator.ts';

interface Store {
  readonly name: string;
}
/**
 * Type and token may share a name, since TypeScript keeps types and values apart.
 */
const Store = token<Store>('Store');

test('instances of one type are told apart by name', () => {
  const locator = new ServiceLocator();
  locator.registerSingleton(Store, { name: 'default' });
  locator.registerSingleton(Store, { name: 'safe' }, 'secure');
  expect([locator.get(Store).name, locator.get(Store, 'secure').name]).toEqual(['default', 'safe']);
  expect(locator.isRegistered(Store, 'persistant')).toBe(false);
  expect(() => locator.get(Store, 'persistant')).toThrow('Store "persistant" is not registered');
});

test('a lazy singleton is built on first use, once, and a factory every time', () => {
  const locator = new ServiceLocator();
  const created = vi.fn();
  locator.registerLazySingletonCallback(Store, () => ({ name: 'lazy' }), created);
  expect(created).not.toHaveBeenCalled();
  expect(locator.get(Store)).toBe(locator.get(Store));
  expect(created).toHaveBeenCalledOnce();

  locator.registerFactoryCallback(Store, () => ({ name: 'new' }), created, 'fresh');
  expect(locator.get(Store, 'fresh')).not.toBe(locator.get(Store, 'fresh'));
  // The same mock counts both registrations: one call from the singleton, two from the factory.
  expect(created).toHaveBeenCalledTimes(3);
});

test('a late registration serves the tokens that nobody else registered', () => {
  const locator = new ServiceLocator();
  const Other = token<Store>('Other');
  locator.registerLate((key) => {
    // Tokens it doesn't know are left alone, which is why `Other` stays unregistered below.
    if (key === Store) locator.registerLazySingleton(Store, () => ({ name: 'late' }));
  });
  // The late registration runs within this lookup, which then finds the new provider.
  expect(locator.getIfRegistered(Store)).toEqual({ name: 'late' });
  expect(locator.get(Store)).toBe(locator.get(Store));
  expect(locator.isRegistered(Other)).toBe(false);
});
