import { SarvoCore } from 'sarvo_core';
import { workflowRenderers } from 'sarvo_dynamic_forms/rendering';
import { LoanElementsToken } from 'tiro_loan_shared';
import { loanSignatureScreen } from './presentation/host/LoanSignatureScreen.tsx';

export { EServiceLoopErrorScreen } from './presentation/check/EServiceLoopErrorScreen.tsx';
export { EServiceCompletedScreen } from './presentation/consent/EServiceCompletedScreen.tsx';
export { EServiceDetailsScreen } from './presentation/consent/EServiceDetailsScreen.tsx';
export { EServiceSignatureScreen } from './presentation/consent/EServiceSignatureScreen.tsx';
export { LoanSignatureDemoScreen } from './presentation/host/LoanSignatureDemoScreen.tsx';
export { EContractScreen } from './presentation/signing/EContractScreen.tsx';
export { SignatureCodeScreen } from './presentation/signing/SignatureCodeScreen.tsx';
export { PosCheckScreen } from './presentation/visit/PosCheckScreen.tsx';

/** With all that its forms can consist of. */
export const loadLoanSignatureScreen = async () =>
  loanSignatureScreen(await SarvoCore.I.di.get(LoanElementsToken).load(workflowRenderers));
