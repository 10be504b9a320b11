import { ChildPackage, type SarvoRoute, type ServiceLocator } from 'sarvo_core';
import { LoanElementsToken } from 'tiro_loan_shared';
import { loanOriginationRoutes } from './routes.ts';

/** The application for a loan, from the offer to the contract. */
export class TiroLoanOriginationUnified extends ChildPackage {
  readonly name = 'TiroLoanOriginationUnified';

  override get routes(): readonly SarvoRoute[] {
    return loanOriginationRoutes;
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.get(LoanElementsToken).add(async () => (await import('./elements.tsx')).journeyElements);
  }
}
