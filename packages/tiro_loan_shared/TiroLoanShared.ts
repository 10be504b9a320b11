import { ChildPackage, type SarvoRoute, type ServiceLocator } from 'sarvo_core';
import { LoanElements, LoanElementsToken } from './domain/LoanElements.ts';
import { loanSharedRoutes } from './routes.ts';

/** What the journeys of a loan have in common, from the application to the signature. */
export class TiroLoanShared extends ChildPackage {
  readonly name = 'TiroLoanShared';

  override get routes(): readonly SarvoRoute[] {
    return loanSharedRoutes;
  }

  override async preRegisterDependencies(locator: ServiceLocator): Promise<void> {
    locator.registerSingleton(LoanElementsToken, new LoanElements());
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.get(LoanElementsToken).add(async () => (await import('./elements.ts')).sharedElements);
  }
}
