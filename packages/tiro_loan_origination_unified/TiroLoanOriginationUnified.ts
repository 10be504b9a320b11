import { ChildPackage, SarvoCore, type SarvoRoute, type ServiceLocator } from 'sarvo_core';
import { DevToolsItemsToken } from 'sarvo_shared';
import { LoanElementsToken } from 'tiro_loan_shared';
import { LoanScreens } from './domain/LoanScreens.ts';
import { loanOriginationRoutes } from './routes.ts';

/** The application for a loan, from the offer to the contract. */
export class TiroLoanOriginationUnified extends ChildPackage {
  readonly name = 'TiroLoanOriginationUnified';

  override get routes(): readonly SarvoRoute[] {
    return loanOriginationRoutes;
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.get(LoanElementsToken).add(async () => (await import('./elements.tsx')).journeyElements);
    locator.get(DevToolsItemsToken).appendAll([
      {
        title: 'Unified Loan Journey',
        onTap: () => void SarvoCore.I.navigator.pushTyped(LoanScreens.LoanUnifiedDemoScreen),
      },
    ]);
  }
}
