import { type SarvoRoute, screenRoute, screenType } from 'sarvo_core';
import type { LoanWizardArguments } from 'tiro_domain';
import { LoanScreens } from './domain/LoanScreens.ts';

// Each `import()` costs the start the addresses of its files: one for all.
const screens = () => import('./screens.ts');

const wizard = (packageName: string) =>
  screenRoute(
    screenType<LoanWizardArguments | undefined>(packageName, 'GetLoanWizard'),
    { routeName: 'get_loan_wizard' },
    async () => (await screens()).loadGetLoanWizard(),
  );

export const loanOriginationRoutes: readonly SarvoRoute[] = [
  wizard('TiroLoanOriginationUnified'),
  screenRoute(
    LoanScreens.LoanUnifiedDemoScreen,
    { routeName: 'loan_unified_demo' },
    async () => (await screens()).LoanUnifiedDemoScreen,
  ),
  screenRoute(
    LoanScreens.CompletionRedirect,
    { routeName: 'completion' },
    async () => (await screens()).CompletionRedirect,
  ),
  // Links of earlier versions.
  wizard('TiroLoanOrigination'),
];
