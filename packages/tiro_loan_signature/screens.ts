import { SarvoCore } from 'sarvo_core';
import { workflowRenderers } from 'sarvo_dynamic_forms/rendering';
import { LoanElementsToken } from 'tiro_loan_shared';
import { loanSignatureScreen } from './presentation/host/LoanSignatureScreen.tsx';

/** With all that its forms can consist of. */
export const loadLoanSignatureScreen = async () =>
  loanSignatureScreen(await SarvoCore.I.di.get(LoanElementsToken).load(workflowRenderers));
