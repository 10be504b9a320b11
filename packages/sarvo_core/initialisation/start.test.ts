/*
 * Takes three test packages through the whole start-up and compares the order of their calls.
 * Packages and their services write to one shared log, which is checked after the asynchronous
 * start and again after screens are looked up. The calls must keep this order: pre-registration,
 * registration, then the asynchronous passes, which need the service that registration put into
 * the locator.
 */
import { expect, test } from 'vitest';
import { ServiceLocator } from '../locator/ServiceLocator.ts';
import { SarvoNavigator } from '../navigator/SarvoNavigator.ts';
import { ChildPackage } from '../packages/ChildPackage.ts';
import { MainPackage } from '../packages/MainPackage.ts';
import { sarvoRoute } from '../routes/SarvoRoute.ts';
import { ModuleInitializationServiceBase } from './ModuleInitializationService.ts';
import { SarvoCoreInitializationService } from './SarvoCoreInitializationService.ts';
import { ISarvoInitializationService } from './SarvoInitializationService.ts';

/**
 * Shared by all the classes below, so the order of entries is the order of calls across packages.
 */
const log: string[] = [];

class TestPackage extends ChildPackage {
  readonly name: string;
  readonly #priority: number;
  constructor(name: string, priority: number) {
    super();
    this.name = name;
    this.#priority = priority;
  }
  /**
   * A getter that logs, so that each reading of the table shows up.
   */
  override get routes() {
    log.push(`${this.name} routes`);
    return [sarvoRoute({ module: this.name, type: 'S', routeName: 's', child: () => null })];
  }
  override async preRegisterDependencies() {
    // The entry is written a microtask later, not during the call itself, so the order relies on
    // callers awaiting the promise.
    await null;
    log.push(`${this.name} pre`);
  }
  registerDependencies = () => void log.push(`${this.name} register`);
  override getInitializationService = () => new TestInitialization(this.name, this.#priority);
}

class TestInitialization extends ModuleInitializationServiceBase {
  override readonly initializeBeforePriority: number;
  readonly packageName: string;
  constructor(packageName: string, priority: number) {
    super();
    this.packageName = packageName;
    // Replaces the base class's default of 100.
    this.initializeBeforePriority = priority;
  }
  override initializeBefore = async () => void log.push(`${this.packageName} before`);
  initialize = async () => void log.push(`${this.packageName} main`);
}

class TestModule extends MainPackage {
  readonly name = 'App';
  registerDependencies = () => void log.push('App register');
}

test('packages start in list order, and by priority where they wait for something; a table of screens is read when one is looked for', async () => {
  const module = new TestModule([
    new TestPackage('A', 100),
    new TestPackage('B', 100),
    new TestPackage('C', 1),
  ]);
  const locator = new ServiceLocator();
  await module.preRegisterDependencies(locator);
  const routes = new SarvoCoreInitializationService(locator).initialize(module);
  // C has priority 1 and goes first in each pass. A and B share 100 and stay in list order.
  await locator.get(ISarvoInitializationService).initialize();

  expect(log).toEqual([
    ...['A pre', 'B pre', 'C pre'],
    ...['App register', 'A register', 'B register', 'C register'],
    ...['C before', 'A before', 'B before', 'C main', 'A main', 'B main'],
  ]);

  // Emptied in place, because the packages hold on to this same array.
  log.length = 0;
  const navigator = new SarvoNavigator(routes);
  // Two lookups leave one "B routes" entry: the table is kept after the first reading, and those
  // of A and C aren't touched.
  expect([1, 2].map(() => navigator.hasScreen({ package: 'B', screen: 'S' }))).toEqual([true, true]);
  expect(log).toEqual(['B routes']);
});
