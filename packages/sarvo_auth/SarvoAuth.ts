import { ChildPackage, ISarvoInitializationService, type ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { AuthBloc, AuthBlocToken } from './application/AuthBloc.ts';

export class SarvoAuth extends ChildPackage {
  readonly name = 'SarvoAuth';

  registerDependencies(locator: ServiceLocator): void {
    locator.registerLazySingleton(
      AuthBlocToken,
      () => new AuthBloc(locator.get(ISarvoInitializationService), locator.getIfRegistered(Logger)),
    );
  }
}
