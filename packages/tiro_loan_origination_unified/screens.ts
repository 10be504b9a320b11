import { SarvoCore } from 'sarvo_core';
import { LoanElementsToken } from 'tiro_loan_shared';
import { journeyElements } from './elements.tsx';
import { getLoanWizard } from './presentation/GetLoanWizard.tsx';

export { BnplOfferWebView } from './presentation/banners/BnplOfferWebView.tsx';
export { OfferDeeplinkScreen } from './presentation/banners/OfferDeeplinkScreen.tsx';
export { ProductDisplayScreen } from './presentation/banners/ProductDisplayScreen.tsx';
export { ReferralCodeScreen } from './presentation/codes/ReferralCodeScreen.tsx';
export { IncomeOccupationRtdmScreen } from './presentation/income/IncomeOccupationRtdmScreen.tsx';
export { CallHelpDeskScreen } from './presentation/journey/CallHelpDeskScreen.tsx';
export { CompletionRedirect } from './presentation/journey/CompletionRedirect.tsx';
export { CancellationScreen, RejectionScreen } from './presentation/journey/journeyEndScreens.tsx';
export { LoanUnifiedDemoScreen } from './presentation/LoanUnifiedDemoScreen.tsx';
export { VasDetailScreen } from './presentation/offers/VasDetailScreen.tsx';
export { PosWaitingScreen } from './presentation/posWaiting/PosWaitingScreen.tsx';
export { findStepScreen } from './presentation/steps/loanSteps.ts';
export { UloReportErrorScreen } from './presentation/UloReportErrorScreen.tsx';

/** With all that its forms can consist of. */
export const loadGetLoanWizard = async () =>
  getLoanWizard(await SarvoCore.I.di.get(LoanElementsToken).load(journeyElements));
