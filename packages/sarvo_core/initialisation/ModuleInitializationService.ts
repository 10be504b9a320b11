/** A package's asynchronous part of the start-up, run in three passes over all packages. */
export interface IModuleInitializationService {
  /** Services with lower numbers go first, in every pass. */
  readonly initializeBeforePriority: number;
  initializeBefore(): Promise<void>;
  initialize(): Promise<void>;
  initializeAfter(): Promise<void>;
}

export abstract class ModuleInitializationServiceBase implements IModuleInitializationService {
  readonly initializeBeforePriority: number = 100;
  async initializeBefore(): Promise<void> {}
  abstract initialize(): Promise<void>;
  async initializeAfter(): Promise<void> {}
}
