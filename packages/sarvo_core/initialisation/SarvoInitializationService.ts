/*
 * Collects the initialization services of the main package and its children, sorts them once by
 * priority and awaits them one after another in three passes. Each finished pass is announced on a
 * stream, and the total time is logged at the end.
 */
import { type Observable, Subject } from 'rxjs';
import { type ServiceLocator, token } from '../locator/ServiceLocator.ts';
import type { MainPackage } from '../packages/MainPackage.ts';
import type { IModuleInitializationService } from './ModuleInitializationService.ts';

type SarvoInitializationServiceStep = 'idle' | 'initializeBefore' | 'initialize' | 'initializeAfter';

export interface ISarvoInitializationService {
  initialize(): Promise<void>;
}
export const ISarvoInitializationService = token<ISarvoInitializationService>('ISarvoInitializationService');

/** Runs the packages' asynchronous start-up: three passes, each over all services by priority. */
export class SarvoInitializationService implements ISarvoInitializationService {
  readonly #module: MainPackage;
  readonly #serviceLocator: ServiceLocator;
  readonly #steps = new Subject<SarvoInitializationServiceStep>();
  /**
   * Taken when the instance is built, so time between that and `initialize` counts too.
   */
  readonly #startedAt = performance.now();

  constructor(module: MainPackage, serviceLocator: ServiceLocator) {
    this.#module = module;
    this.#serviceLocator = serviceLocator;
  }

  get steps(): Observable<SarvoInitializationServiceStep> {
    return this.#steps;
  }

  async initialize(): Promise<void> {
    // The sort is stable: services of equal priority keep the package order, with the main package
    // ahead.
    const services = [this.#module, ...this.#module.childPackages]
      .map((childPackage) => childPackage.getInitializationService(this.#serviceLocator))
      .filter((service): service is IModuleInitializationService => service !== undefined)
      .sort((a, b) => a.initializeBeforePriority - b.initializeBeforePriority);
    for (const pass of ['initializeBefore', 'initialize', 'initializeAfter'] as const) {
      // A rejection here ends the whole start-up: later services and passes don't run.
      for (const service of services) await service[pass]();
      // A Subject replays nothing, so a late subscriber misses the passes already done.
      this.#steps.next(pass);
    }
    const elapsed = Math.round(performance.now() - this.#startedAt);
    console.log(`SarvoInitializationService: fully initialized ${elapsed}`);
  }
}
