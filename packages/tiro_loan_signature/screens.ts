import { SarvoCore } from 'sarvo_core';
import { workflowRenderers } from 'sarvo_dynamic_forms/rendering';
import { LoanElementsToken } from 'tiro_loan_shared';
import { loanSignatureScreen } from './presentation/host/LoanSignatureScreen.tsx';

export { EServiceLoopErrorScreen } from './presentation/check/EServiceLoopErrorScreen.tsx';
export { LoanSignatureDemoScreen } from './presentation/host/LoanSignatureDemoScreen.tsx';
export { PosCheckScreen } from './presentation/visit/PosCheckScreen.tsx';

/** With all that its forms can consist of. */
export const loadLoanSignatureScreen = async () =>
  loanSignatureScreen(await SarvoCore.I.di.get(LoanElementsToken).load(workflowRenderers));
